/*
 * Shows shortcuts to features after a loss and passes the pressed one to the action given to Show.
 * Show picks the unlocked tips and restarts the fade, and the end of the fade may light up the
 * inventory tip. A tutorial can take over through SetFromTutorial, which waits for the fade,
 * clears the tips away and then runs its action.
 */
namespace Vitrail.Battle;

/// <summary>Points a beaten player at the unlocked features that make a hero stronger.</summary>
public sealed class DungeonLoseTipContainer : View
{
    private const string CardShopNode = "4_6_Normal";
    private const float TutorialDelaySeconds = 0.1f;

    /// <summary>
    /// Compared with the text of the DungeonId, so the spelling must match exactly.
    /// </summary>
    private static readonly string[] NodesThatHighlightInventory = ["4_4_Normal", "4_5_Normal", "4_6_Normal"];
    private static readonly FeatureName[] Challenges = [FeatureName.BloodTower, FeatureName.BossMode, FeatureName.Arena];

    [Child]
    private readonly Button btn_inventory;

    [Child]
    private readonly Button btn_achievement;

    [Child]
    private readonly Button btn_Arcana;

    [Child]
    private readonly Button btn_Aeon;

    [Child]
    private readonly Button btn_Challenge;

    [Child]
    private readonly SceneObject highlightInventory;

    private TweenAlpha fade;
    private Action<ClickTipType>? onClick;
    /// <summary>
    /// Set by SetFromTutorial; while true, ShowUnlockedTips turns off all tips but the inventory,
    /// which it does not handle.
    /// </summary>
    private bool ignoreShowButton;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    public void Show(Action<ClickTipType> onClick)
    {
        DLog.Log("Show Lose Tip");
        this.onClick = onClick;
        Owner.Active = btn_inventory.Owner.Active = true;
        highlightInventory.Active = false;
        ShowUnlockedTips();
        fade.Restart();
    }

    public void Hide() => Owner.Active = false;

    /// <summary>
    /// Does nothing until Show has supplied an action.
    /// </summary>
    public void Process(ClickTipType tip) => onClick?.Invoke(tip);

    /// <summary>Hides the tips once they have faded in, then runs the action, in which the tutorial shows its own.</summary>
    public void SetFromTutorial(Action action)
    {
        ignoreShowButton = true;
        Tasks.Run(HandOverToTutorial(action), owner: this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_inventory.Clicked += () => Process(ClickTipType.Inventory);
        btn_achievement.Clicked += () => Process(ClickTipType.Achievement);
        btn_Arcana.Clicked += () => Process(ClickTipType.Arcana);
        btn_Aeon.Clicked += () => Process(ClickTipType.Aeon);
        btn_Challenge.Clicked += () => Process(ClickTipType.Challenge);
        fade = Get<TweenAlpha>()!;
        // Decided at each end of the fade: after a loss in 4_5_Normal the glow comes on, after one
        // in 4_3_Normal it stays off.
        fade.Finished += () => highlightInventory.Active = NodesThatHighlightInventory.Contains($"{DungeonId}");
    }

    private void ShowUnlockedTips()
    {
        // Achievements and Aeon also wait for the final tutorial; Arcana and the challenges need
        // only their unlock.
        var isUnguided = !ignoreShowButton && TutorialUtils.IsForceFinishFinalTutorial(MainCharacterData);
        btn_achievement.Owner.Active = isUnguided && IsUnlocked(FeatureName.Achievement);
        btn_Aeon.Owner.Active = isUnguided && IsUnlocked(FeatureName.Pet);
        btn_Arcana.Owner.Active = !ignoreShowButton && FeatureUtils.IsUnlockFeature(CardShopNode, MainCharacterData);
        // One unlocked challenge is enough to show the tip.
        btn_Challenge.Owner.Active = !ignoreShowButton && Challenges.Any(IsUnlocked);
    }

    private bool IsUnlocked(FeatureName feature) => FeatureUtils.IsUnlockFeature(feature, MainCharacterData, ConfigManager);

    private IEnumerator<Wait> HandOverToTutorial(Action action)
    {
        yield return Wait.Until(() => !fade.IsPlaying);
        ShowUnlockedTips();
        // The end of the fade may just have turned the glow on.
        highlightInventory.Active = false;
        yield return Wait.Seconds(TutorialDelaySeconds);
        // ShowUnlockedTips leaves this button alone, so it is hidden separately, before the
        // tutorial's action runs.
        btn_inventory.Owner.Active = false;
        action();
    }
}
