namespace Vitrail.Shell;

/// <summary>What the scenes of one run hand to each other. Never saved.</summary>
public sealed class GlobalData
{
    private PopupKey popupAfterLoadMainScene;
    private EnterDungeonFrom enterDungeonFrom;

    /// <summary>New pieces; the view that shows them clears the list.</summary>
    public List<EquipmentCollectData> ListEquipmentObtained { get; } = [];

    /// <summary>Refunded if the battle cannot be loaded; null once it has started.</summary>
    public StaminaPayment? StaminaPayment { get; set; }

    /// <summary>The battle entered last tries out a hero or a costume: nothing in it counts for the player.</summary>
    public bool IsTrial => enterDungeonFrom is EnterDungeonFrom.CharacterSelectionTry or EnterDungeonFrom.CostumeSelectionTry;

    public void SetPopupShowAfterLoadMainScene(PopupKey popupKey) => popupAfterLoadMainScene = popupKey;

    public PopupKey GetPopupShowAfterLoadMainScene() => popupAfterLoadMainScene;

    public void ResetPopupShowAfterLoadMainScene() => popupAfterLoadMainScene = PopupKey.MainScene;

    public void SetEnterDungeonFrom(EnterDungeonFrom from) => enterDungeonFrom = from;

    public EnterDungeonFrom GetEnterDungeonFrom() => enterDungeonFrom;

    public void ResetEnterDungeonFrom() => enterDungeonFrom = EnterDungeonFrom.WorldMap;

    /// <summary>The context of the scene that was opened last. Contexts register themselves.</summary>
    public GameContext GetLastestContext() => GameContext.Latest;

    public void ObtainEquipment(EquipmentCollectData item) => ListEquipmentObtained.Add(item);
}
