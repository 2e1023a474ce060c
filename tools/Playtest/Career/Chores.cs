/*
 * Drives the lobby between battles: the public routines read the hero's data to decide what is
 * worth pressing, and the Player does the pressing. Open goes back to the lobby first, so a
 * routine doesn't depend on the screen that the last one left. The loops ask the data again after
 * each press and end once nothing more is due or affordable. Upgrade and RaisePet also compare
 * levels before and after, and throw a DeadEndException if a press changed nothing.
 */
using static Vitrail.Playtest.CareerGame;

namespace Vitrail.Playtest;

/// <summary>What a player does between battles. He follows the red dots, watches no videos and saves his Sapphires.</summary>
internal sealed class Chores(Player player)
{
    private static readonly AchievementTabType[] QuestTabs = Enum.GetValues<AchievementTabType>();
    private static readonly EquipmentCategory[] DismantleTabs =
    [
        EquipmentCategory.Weapon,
        EquipmentCategory.Armor,
        EquipmentCategory.Accessory,
        EquipmentCategory.Wing,
    ];

    /// <summary>
    /// Kept in memory only. It starts at the earliest date, so a new instance looks at the gift
    /// once even if today's has been taken; the checks for the buttons then find nothing to press.
    /// </summary>
    private DateTime lastGift;

    /// <summary>The gift of the day, achievements and quests.</summary>
    public void Claim()
    {
        if (IsUnlocked(FeatureName.DailyLogin) && lastGift != Clock.LocalNow.Date)
        {
            lastGift = Clock.LocalNow.Date;
            player.Open<DailyLoginPopup>("btnDailyLogin");
            // Each button is looked up first, because Press waits for a missing control until it
            // gives up with a DeadEndException.
            if (Player.Find("btn_today") != null)
                player.Press("btn_today");
            if (Player.Find("btn_Claim") != null)
                player.Press("btn_Claim");
        }
        if (!IsUnlocked(FeatureName.Achievement))
            return;

        player.Open<AchievementPopup>("btnAchievement");
        // The query is lazy: a tab is looked up only when the loop gets to it, after the claims on
        // the tab before. Enum values without an active tab are skipped.
        foreach (var tab in QuestTabs.Select(tab => $"tab_{tab}").Where(tab => Player.Find(tab) != null))
        {
            player.Press(tab);
            PressWhileShown<AchievementPopup>("btn_claim");
            PressWhileShown<AchievementPopup>("btnClaim");
        }
    }

    /// <summary>The free card, and one for each token.</summary>
    public void DrawCards()
    {
        foreach (var pack in (ShopCardPackType[])[ShopCardPackType.Weapon, ShopCardPackType.Armor, ShopCardPackType.Wing])
        {
            // Asked anew after each draw, so the loop ends when no draw is free or payable. The
            // shop isn't opened at all if nothing is due.
            while (DrawButtonOf(pack) is { } button)
            {
                if (Player.TopScreen is not ShopCardPopup)
                    player.Open<ShopCardPopup>("btnShopCard");
                player.Press($"tab_{pack}");
                player.Press(button);
                // ReturnTo alone could find the shop calm before the result of the draw has come
                // up.
                player.WaitFor<CardShopBoughtPopup>();
                player.ReturnTo<ShopCardPopup>();
            }
        }
    }

    /// <summary>Merges, puts on the strongest pieces, makes room in a full bag and spends the Ruby Dust on what is worn.</summary>
    public void Equip()
    {
        // The order matters: merging changes the pieces that the comparison of strength sees, and
        // the upgrades at the end go to what is worn by then.
        player.Open<InventoryPopup>("btnEquipment");
        while (EquipmentUtils.FindMerges(PlayedHero, Configs).Count > 0)
            Confirm("btnMerge", "btn_right");
        // An empty list counts as all worn, so the button is pressed only if a stronger piece is
        // still in the bag.
        if (!EquipmentUtils.GetListEquipmentStrongerThanCurrentEquippedEquipment(PlayedHero, Configs).TrueForAll(IsWorn))
            Confirm("btnAutoEquip", "btn_ok");
        if (PlayedHero.inventoryData.IsFullEquipment())
            Dismantle();
        // The worn pieces are read again each round, and the cheapest step comes first. With no
        // candidate left MinBy gives null, which ends the loop.
        while (WornPieces().Where(piece => CanEvolve(piece) || CanEnhance(piece)).MinBy(PriceOfLevel) is { } piece)
            Upgrade(piece);
    }

    /// <summary>Only the first hero is led to his companion by a tutorial.</summary>
    public void RaisePet()
    {
        // Takes the first companion of the collection, which must not be empty here.
        if (IsUnlocked(FeatureName.Pet) && PetUtils.GetPetEquipped(PlayedHero) == null)
            PressOn(PlayedHero.inventoryData.petCollectDatas.Values.First(), "btn_equip");
        while (PetUtils.GetPetEquipped(PlayedHero) is { } pet && PetButtonOf(pet) is { } button)
        {
            // The levels are read from the same object before and after the press. If neither has
            // moved, the loop would press the same button forever.
            var before = (pet.enhanceLevel, pet.evolveLevel);
            PressOn(pet, button);
            if (before == (pet.enhanceLevel, pet.evolveLevel))
                throw new DeadEndException($"The companion does not grow with {button}.");
        }
    }

    /// <summary>
    /// If the info popup is already on top, the button is pressed there without choosing the
    /// companion again, so it has to be showing this one. RaisePet works on one companion at a
    /// time.
    /// </summary>
    private void PressOn(PetCollectData pet, string button)
    {
        if (Player.TopScreen is not PetInfoPopup)
        {
            player.Open<PetPopup>("btnPet");
            player.Press("the companion", () => Player.Find<PetInventoryItemView>(cell => cell.collectData == pet));
        }
        player.Press(button);
    }

    /// <summary>Null while the next step can't be paid, and for a companion that is fully grown.</summary>
    private static string? PetButtonOf(PetCollectData pet)
    {
        if (PetUtils.IsMaxLevel(pet, Configs))
            return null;
        // A companion that can evolve is judged by that step alone, even if only an upgrade could
        // be paid. A price of 50 is met by a balance of 50, but a step for level 11 still gives
        // null at hero level 10.
        var (step, balance, button) = PetUtils.IsCanEvolve(pet, Configs)
            ? (PetUtils.GetEvolveStep(pet, Configs), PlayedHero.GetOculus(), "btn_evolve")
            : (PetUtils.GetUpgradeStep(pet, Configs), PlayedHero.GetNectar(), "btn_upgrade");
        return step != null && balance >= step.Source && PlayedHero.level >= step.Level ? button : null;
    }

    /// <summary>
    /// Names the button of the best draw, or null if there is none: first the free one, then ten at
    /// once, then a single one. Wings have an unlock of their own.
    /// </summary>
    private static string? DrawButtonOf(ShopCardPackType pack)
    {
        if (!IsUnlocked(pack == ShopCardPackType.Wing ? FeatureName.Wing : FeatureName.ShopCard))
            return null;
        if (ShopCardUtils.IsFreeDrawAvailable(pack, PlayedHero))
            return "btn_openFree";
        if (CanPay(ShopCardOffer.Ten))
            return "btn_openX10";

        // The single draw is hidden while the one for a video is on offer.
        return !ShopCardUtils.IsAdDrawAvailable(pack, PlayedHero) && CanPay(ShopCardOffer.Single) ? "btn_openX1" : null;

        // An offer that the tables don't have counts as one that can't be paid.
        bool CanPay(ShopCardOffer offer) =>
            ShopCardUtils.GetShopCardPackageInfo(pack, offer, Configs) is { } package
            && ShopCardUtils.IsEnoughToResourcesToDraw(package.Price, package.Currency, PlayedHero);
    }

    /// <summary>
    /// At most one piece for each equipment type; OfType drops the nulls of empty slots.
    /// </summary>
    public static IEnumerable<EquipmentCollectData> WornPieces() =>
        EquipmentUtils.EquipmentTypes.Select(type => EquipmentUtils.GetEquippedEquipment(PlayedHero, type)).OfType<EquipmentCollectData>();

    private static bool IsWorn(EquipmentCollectData piece) => EquipmentUtils.IsEquipEquipment(piece, PlayedHero);

    private static bool CanEvolve(EquipmentCollectData piece) => EquipmentButtonEvolveNotify.Check(PlayedHero, Configs, piece);

    private static bool CanEnhance(EquipmentCollectData piece) =>
        EquipmentUtils.IsCanEnhance(piece, Configs) && EquipmentButtonUpgradeNotify.Check(PlayedHero, Configs, piece);

    /// <summary>
    /// Evolving counts as free, so it goes before any enhancement with a price: of 300, 0 and 120,
    /// the order is 0, 120, 300.
    /// </summary>
    private static int PriceOfLevel(EquipmentCollectData piece) =>
        CanEvolve(piece) ? 0 : EquipmentUtils.GetEnhancePrice(piece, PlayedHero.CharacterId(), Configs).Price;

    private void Upgrade(EquipmentCollectData piece)
    {
        var before = (piece.enhanceLevel, piece.evolveCount);
        player.Press(
            "a worn piece",
            () => Player.Find<InventoryEquipmentViewNotify>(slot => slot.equipmentType == piece.equipmentConfigId.equipmentType)
        );
        // The evolve button has precedence, in line with PriceOfLevel; the enhance button is
        // looked for only when the other is absent.
        player.Press("the upgrade", () => Player.Find<EvolveEquipmentButton>() ?? Player.Find<EnhanceEquipmentButton>());
        if (before == (piece.enhanceLevel, piece.evolveCount))
            throw new DeadEndException($"The {piece.equipmentConfigId.equipmentType} shows a red dot but cannot be upgraded.");
        player.ReturnTo<InventoryPopup>();
    }

    private void Dismantle()
    {
        player.Press("btnRecycle");
        foreach (var tab in DismantleTabs)
        {
            player.Press($"tab_{tab}");
            player.Press("btnQuickSelect");
            // Without a sell button there is nothing to press on this tab, and Press would wait
            // for it in vain.
            if (Player.Find("btnSell") == null)
                continue;
            player.Press("btnSell");
            player.ReturnTo<DissembleEquipmentPopup>();
        }
        player.Press("btnClose");
        player.WaitFor<InventoryPopup>();
    }

    /// <summary>
    /// Needs the inventory on top and leaves it there, so that Equip can call it in a loop.
    /// </summary>
    private void Confirm(string action, string answer)
    {
        player.Press(action);
        player.Press(answer);
        player.ReturnTo<InventoryPopup>();
    }

    /// <summary>
    /// Needs T to be open. Going back to T after each press closes what the claim brings up before
    /// the button is looked for again.
    /// </summary>
    private void PressWhileShown<T>(string button)
        where T : AbsPopup
    {
        while (Player.Find(button) != null)
        {
            player.Press(button);
            player.ReturnTo<T>();
        }
    }
}
