namespace Vitrail.Lobby;

public static partial class WorldMapUtils
{
    private const int MaxHealthPotionsInBattle = 2;

    /// <summary>
    /// Fills the potion slots of a screen that starts a battle, one for each of <see cref="PotionUtils.ListPotionTypeAllow"/>.
    /// </summary>
    public static void ShowConsumable(IReadOnlyList<ItemView> views, MainCharacterData hero, ConfigManager configManager)
    {
        foreach (var (view, type) in views.Zip(PotionUtils.ListPotionTypeAllow))
        {
            var max = type == PotionType.Health ? MaxHealthPotionsInBattle : 1;
            if (hero.potionData.GetPotionEquipped(type) is ({ } id, > 0 and var owned))
                view.Show(new PotionRewardLogic(id, Math.Min(owned, max)), hero.CharacterId(), configManager);
            else
                view.ShowEmptyPotion(type);
        }
    }

    /// <summary>A click on one of these slots opens the choice of a potion for it.</summary>
    public static void LetChoosePotions(IReadOnlyList<ItemView> slots, ShowPotionEquipPopupSignal choice)
    {
        foreach (var (slot, type) in slots.Zip(PotionUtils.ListPotionTypeAllow))
        {
            slot.EnableCollider();
            slot.Get<Button>()!.Clicked += () => choice.Dispatch(new(type));
        }
    }
}
