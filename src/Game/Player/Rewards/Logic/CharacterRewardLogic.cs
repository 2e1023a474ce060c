namespace Vitrail.Player;

/// <summary>One of the five heroes, for the player to choose from then on.</summary>
public sealed class CharacterRewardLogic(Character character) : AbsRewardLogic
{
    public Character character = character;

    /// <summary>The first hero is never a reward and has no name here.</summary>
    private string Name => character == Character.Davoziv ? "" : Utils.GetCharacterName(character);

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) =>
        $"{LocalizationText.UNLOCK} {LocalizationText.BTN_CHARACTER} {Utils.GetCharacterName(character)}";

    public override string IconName(CharacterId characterId, ConfigManager configManager) => $"avatar_{character.ToInt()}";

    public override string AtlasName() => AtlasNames.ICON_ATLAS;

    public override string NameText(CharacterId characterId, ConfigManager configManager) => Name;

    public override HUDTextType NameTextType() => HUDTextType.ShopPrice;

    public override string RewardType() => Name == "" ? "" : $"Unlock Character {Name}";

    public override RewardType GetRewardType() => Player.RewardType.Character;

    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        GameContext.First.InjectionBinder.GetInstance<UserData>().SetUnlockCharacter(character);
}
