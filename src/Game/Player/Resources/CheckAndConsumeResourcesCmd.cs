/*
 * Charges the current hero a price in one of several currencies. Execute has FindAccount turn the
 * parameter's type into a CurrencyAccount, which holds the balance, the action that takes the
 * price and the way a shortage is reported. Pay then compares, takes the price and calls Success,
 * or hands over to ReportShortage. Ledgers and stocks are charged through their own signals,
 * tickets directly on their key data.
 */
namespace Vitrail.Player;

public sealed class CheckAndConsumeResourcesCmd : Command
{
    [Inject]
    private CheckAndConsumeResourcesParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowEquipmentMaterialLocationPopupSignal ShowEquipmentMaterialLocationPopupSignal { get; set; }

    public override void Execute()
    {
        if (FindAccount() is { } purse)
            Pay(purse);
        // Comes after Success, so that what the caller changes there at once is covered too.
        // ConsumeOculusCmd does not save by itself and depends on a save like this one.
        SaveAndLoadController.Save();
    }

    private void Pay(CurrencyAccount purse)
    {
        // A table without a row for a price returns -1, which would always be affordable.
        if (Parameter.Val < 0)
            Log.Error($"{Parameter.Val} {Parameter.Type} for {Parameter.Reason} is no price");
        // A price equal to the balance can be paid: with a balance of 10, a price of 10 is taken
        // and 11 is a shortage. A negative price is refused the same way, however large the
        // balance.
        if (Parameter.Val < 0 || purse.Balance < Parameter.Val)
        {
            ReportShortage(purse);
            return;
        }
        purse.Take();
        Parameter.Success();
        // Ledger currencies are reported by their consume commands. Keys are taken without such a
        // command, so this ticket is reported here.
        if (Parameter.Type == ResourcesType.VantleTicket)
            InjectionBinder
                .GetInstance<Metrics>()
                .Resource.SendVantleTokenOut(Hero, InjectionBinder.GetInstance<ConfigManager>(), Parameter.Reason, Parameter.Val);
    }

    /// <summary>
    /// The list of sources takes precedence over the message, but needs both the caller's wish and
    /// an account with FoundAs; otherwise the message is shown. Keys have neither, so for them the
    /// caller's Failure is the whole response. Sapphires show their message first and then call
    /// Failure as well.
    /// </summary>
    private void ReportShortage(CurrencyAccount purse)
    {
        if (Parameter.ShouldShowLocation && purse.FoundAs is { } item)
            ShowEquipmentMaterialLocationPopupSignal.Dispatch(new(item, purse.FoundValue));
        else if (purse.Shortage != null)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(purse.Shortage)));
        if (purse.NotifiesCaller)
            Parameter.Failure?.Invoke();
    }

    /// <summary>Null if this command does not handle the currency.</summary>
    private CurrencyAccount? FindAccount() =>
        Parameter.Type switch
        {
            ResourcesType.Blood => Ledger<ConsumeBloodSignal>(Hero.GetBlood(), "NOT_ENOUGH_BLOOD", ItemType.Blood),
            ResourcesType.Soul => Ledger<ConsumeSoulSignal>(Hero.GetSoul(), "NOT_ENOUGH_SOUL", ItemType.Soul) with
            {
                NotifiesCaller = true,
            },
            ResourcesType.Nectar => Ledger<ConsumeNectarSignal>(Hero.GetNectar(), "NOT_ENOUGH_NECTAR", ItemType.Nectar),
            ResourcesType.Oculus => Ledger<ConsumeOculusSignal>(Hero.GetOculus(), "NOT_ENOUGH_OCULUS", ItemType.Oculus),
            ResourcesType.ArenaCoin => Ledger<ConsumeArenaCoinSignal>(Hero.GetArenaCoin(), "NOT_ENOUGH_ARENACOIN"),
            ResourcesType.VantleTicket => Keys(Hero.vantleTicketData),
            ResourcesType.GoldenCard => Keys(Hero.goldenCardData),
            ResourcesType.WingToken => Keys(Hero.wingTokenData),
            ResourcesType.EquipmentFragment => Stock<ConsumeEquipmentFragmentSignal, EquipmentFragmentID>(
                Parameter.EquipmentFragmentId!,
                id => Hero.inventoryData.GetCountEquipmentFragmentCollectDataWithType(id.equipmentType),
                "NOT_ENOUGH_EQUIPMENT_FRAGMENT"
            ),
            ResourcesType.EquipmentEssence => Stock<ConsumeEquipmentEssenceSignal, EquipmentEssenceId>(
                Parameter.EquipmentEssenceId!,
                id => Hero.inventoryData.GetEquipmentEssenceCollectData(id).Quantity,
                "NOT_ENOUGH_EQUIPMENT_ESSENCE"
            ),
            ResourcesType.EquipmentCatalyst => Stock<ConsumeEquipmentCatalystSignal, EquipmentCatalystId>(
                Parameter.EquipmentCatalystId!,
                id => Hero.inventoryData.GetEquipmentCatalystCollectData(id).Quantity,
                "NOT_ENOUGH_CATALYST"
            ) with
            {
                FoundAs = ItemType.EquipmentCatalyst,
                FoundValue = (int)Parameter.EquipmentCatalystId!.catalystType,
            },
            ResourcesType.Potion => Stock<ConsumePotionSignal, PotionConfigId>(
                Parameter.PotionConfigId!,
                Hero.potionData.GetPotion,
                "NOT_ENOUGH_POTION"
            ),
            _ => null,
        };

    /// <summary>
    /// The balance is read when the account is built, but the signal is fetched and dispatched only
    /// when Take runs, so a shortage sends nothing to the ledger.
    /// </summary>
    private CurrencyAccount Ledger<TSignal>(int balance, string shortage, ItemType? foundAs = null)
        where TSignal : Signal<int, ConsumeReason> =>
        new(balance, () => InjectionBinder.GetInstance<TSignal>().Dispatch(Parameter.Val, Parameter.Reason), shortage)
        {
            FoundAs = foundAs,
        };

    /// <summary>
    /// The id must not be null, since countOf uses it right away. The parameter's constructors that
    /// accept an id set the matching type with it. FoundAs stays null here, so a shortage gives the
    /// message unless the account is extended, as it is for the catalyst.
    /// </summary>
    private CurrencyAccount Stock<TSignal, TId>(TId id, Func<TId, int> countOf, string shortage)
        where TSignal : Signal<TId, int, ConsumeReason> =>
        new(countOf(id), () => InjectionBinder.GetInstance<TSignal>().Dispatch(id, Parameter.Val, Parameter.Reason), shortage);

    /// <summary>Whole keys count. The caller offers to buy what is missing.</summary>
    private CurrencyAccount Keys(KeyData keys) =>
        new(Numbers.ToInt(keys.CurrentKeyNow()), () => keys.ConsumeKey(Parameter.Val)) { NotifiesCaller = true };

    /// <param name="Shortage">The term of the shortage message; null if the caller shows it.</param>
    private sealed record CurrencyAccount(int Balance, Action Take, string? Shortage = null)
    {
        /// <summary>
        /// Set for sapphires and keys; with other currencies the caller's Failure is not called.
        /// </summary>
        public bool NotifiesCaller { get; init; }

        /// <summary>The item to look up in the list of sources.</summary>
        public ItemType? FoundAs { get; init; }
        /// <summary>
        /// Goes to the list of sources together with FoundAs. The catalyst puts its type here; the
        /// ledgers leave it at 1.
        /// </summary>
        public int FoundValue { get; init; } = 1;
    }
}
