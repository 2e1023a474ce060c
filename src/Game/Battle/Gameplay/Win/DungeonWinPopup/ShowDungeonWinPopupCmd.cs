/*
 * Opens the popup that closes a won battle, and adds a victory skill and a marketing event to it.
 * The signal carries the battle's result, and the base command shows the popup before the other
 * two steps run. Which popup appears depends on the dungeon mode first and on the first tutorial
 * second.
 */
namespace Vitrail.Battle;

public sealed class ShowDungeonWinPopupSignal : Signal<DungeonWinParameter>;

public sealed class ShowDungeonWinPopupCmd : AbsShowPopupCmd<DungeonWinPopup, DungeonWinParameter>
{
    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private TutorialManager? TutorialManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    public override void Execute()
    {
        base.Execute();
        CastSkill();
        SendEventMarketing();
    }

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;

    /// <summary>
    /// The two mode arms are tested before the tutorial arm, so a boss battle gets its own popup
    /// even during the first tutorial. Without a tutorial manager the comparison with true fails,
    /// and the default popup is used.
    /// </summary>
    protected override string GetAssetPath() =>
        DungeonId.GetDungeonMode() switch
        {
            DungeonMode.BossMode => AssetPaths.BOSS_MODE_DUNGEON_WIN_POUP,
            DungeonMode.BloodTowerMode => AssetPaths.BLOODTOWER_DUNGEON_WIN_POUP,
            _ when TutorialManager?.IsInTutorial(TutorialName.FIRST_TUTORIAL) == true => AssetPaths.TUTORIAL_DUNGEON_WIN_POUP,
            _ => AssetPaths.DUNGEON_WIN_POUP,
        };

    /// <summary>Casts the victory skill of the weapon style in hand.</summary>
    private void CastSkill()
    {
        var entity = Driver.LiveHero;
        if (entity?.GetComponent<HeroStateMachineComponent>()?.StateMachineHero is not { } hero)
        {
            DLog.LogError("Not found main character!!");
            return;
        }
        // The style's text must be the ending of the victory skill's id. If several passives
        // match, the last one wins.
        var style = $"{hero.ShowCurrentComboStyle()}";
        var victory = entity
            .GetComponent<EquippedSkillsComponent>()!
            .EquippedSkills.Passives.FindLast(skill =>
                skill.SkillId.Category == SkillCategory.Victory && skill.SkillId.StringValue.EndsWith(style, StringComparison.Ordinal)
            );
        if (victory == null)
            DLog.LogError($"Not found skill {SkillCategory.Victory} in character {entity.Group}_{entity.Id}");
        else
            entity.GetComponent<SkillComponent>()!.Character!.CastSkill(victory.SkillId, SkillCastingSource.FromFinish());
    }

    private void SendEventMarketing()
    {
        // A negative level fails the pattern, so nothing is sent for it.
        if (DungeonId.IsAdventureMode() && MetricsUtils.ConvertNodeValueToLevel(DungeonId) is >= 0 and var level)
            Metrics.System.SendFirebaseWinLevel(level);
    }
}
