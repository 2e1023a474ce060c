/*
 * Serves as the shared base of the tutorial popups for the blood tower, the arena and enhancing.
 * The base steps through the conversations under its encounter key, shows hints in a separate text
 * popup and moves two markers onto objects; the subclasses supply the key and the lookup of hints.
 * InitUtilityPopup has to run first, since hints are dropped until the text popup has loaded.
 */
namespace Vitrail.Lobby;

/// <summary>Feeds a mode's conversations and hints from <see cref="TutorialTextPopupConfig"/> to their popups, and marks objects.</summary>
/// <param name="encounter">The key of its conversations.</param>
public abstract class ModeTutorialPopup(string encounter) : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly SceneObject highLight;

    [Child]
    private readonly SceneObject highLight2;

    /// <summary>
    /// Null until the load that InitUtilityPopup starts has called back.
    /// </summary>
    private TextAnchorPopup? textPopup;
    private int currentSequence;

    protected TutorialTextPopupConfig Texts => ConfigManager.GetConfig<TutorialTextPopupConfig>();

    protected override bool EnableBack => false;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowDialogTutorialSignal ShowDialog { get; set; }

    [Inject]
    private ShowStepTutorialSignal ShowStepTutorialSignal { get; set; }

    /// <summary>Rewinds the conversations and loads the hint's popup.</summary>
    public void InitUtilityPopup()
    {
        currentSequence = 0;
        ShowPopupUtils.GetPopup<TextAnchorPopup>(AssetPaths.TUTORIAL_HOME, CameraGroup.UI_2, popup => (textPopup = popup).Hide());
    }

    /// <summary>Shows the next conversation; after the last one, none.</summary>
    public void ShowDialogPopup()
    {
        // The counter moves on with each call, even past the end. With two conversations, the
        // calls read 0 and 1, and the third finds nothing and shows nothing.
        if (Texts.GetAllDialog(encounter).ElementAtOrDefault(currentSequence++) is { } lines)
            ShowDialog.Dispatch(new(lines));
    }

    public void ShowTextToolTip(int key, SceneObject target)
    {
        if (FindHint(key) is not { } hint || textPopup == null)
            return;
        // The popup was hidden when it loaded, so it has to be activated for the hint to be seen.
        textPopup.Owner.Active = true;
        ShowStepTutorialSignal.Dispatch(hint.PopupTextInfo.GetPivot(), hint.LocalizedText, target.Transform);
    }

    public void HighLightObject(SceneObject target) => Mark(highLight, target);

    public void HighLight2(SceneObject target) => Mark(highLight2, target);

    /// <summary>Hides the first marker.</summary>
    public void HideHighlight() => highLight.Active = false;

    /// <summary>
    /// Null for a key without a hint, for which ShowTextToolTip then does nothing.
    /// </summary>
    protected abstract TextPositionPopUpInfo? FindHint(int key);

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) { }

    /// <summary>
    /// The marker itself becomes a child of the target, so it marks one object at a time and leaves
    /// the previous one. The anchors are updated last, when the new parent is in place.
    /// </summary>
    private static void Mark(SceneObject marker, SceneObject target)
    {
        marker.Parent = target;
        marker.SetLayerOfAll(target.Layer);
        marker.Active = true;
        marker.Get<Widget>()!.UpdateAnchors();
    }
}

public sealed class TutorialBloodTowerPopup() : ModeTutorialPopup("bloodTowerTutorial")
{
    protected override TextPositionPopUpInfo? FindHint(int key) => Texts.GetTextBloodTowerPopUpInfo(key);
}

public sealed class TutorialArenaPopup() : ModeTutorialPopup("arenaTutorial")
{
    /// <summary>
    /// Unlike the base, lets the back key close it.
    /// </summary>
    protected override bool EnableBack => true;

    protected override TextPositionPopUpInfo? FindHint(int key) => Texts.GetTextArenaInfo(key);
}

public sealed class TutorialEnhanceEvolvePopup() : ModeTutorialPopup("enhanceTutorial")
{
    [Inject]
    private RemoveEquipmentSignal RemoveEquipment { get; set; }

    public void RemoveEquipmentTut(EquipmentCollectData piece) => RemoveEquipment.Dispatch(piece);

    protected override TextPositionPopUpInfo? FindHint(int key) => Texts.GetTextEnhancePopUpInfo(key);
}
