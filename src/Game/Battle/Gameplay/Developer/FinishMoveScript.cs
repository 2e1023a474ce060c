/*
 * Plays a timed sequence once the corner button is pressed. OnFrame adds up the elapsed time,
 * calls BreakGuard when the entrance should be over, and casts the finishing move a little later.
 * The flags guardBreak and finish let each step happen only once.
 */
using Vitrail.Foundation.SceneParts;

namespace Vitrail.Battle;

/// <summary>For developers' scenes: a button that speeds through a boss's entrance, breaks its guard and casts the finishing move.</summary>
public sealed class FinishMoveScript : Component
{
    public float fastTimeScale = 6;
    public float forceFastTimeScaleDuration = 3;
    public float normalTimeScale = 1;
    public float spawnDuration = 7;
    public float guardBreakDuration = 2;

    private SceneObject? button;
    private float elapsed;
    private bool started;
    private bool guardBreak;
    private bool finish;

    protected override void OnStarted() => button = CornerButton.Show("btn_finishMove", "Finish", () => started = true);

    protected override void OnFrame()
    {
        if (!started || finish)
            return;
        elapsed += Clock.Delta;
        // The entrance may set a time scale of its own.
        if (elapsed <= forceFastTimeScaleDuration)
            Clock.Scale = fastTimeScale;
        if (!guardBreak && elapsed >= spawnDuration)
            BreakGuard();
        // With the default values the guard breaks at 7 and the move is cast at 7 + 2 = 9. If one
        // long frame passes both marks, both steps run in it, still in this order.
        if (elapsed < spawnDuration + guardBreakDuration)
            return;
        finish = true;
        Clock.Scale = normalTimeScale;
        DieSystem.instance?.CastFinishSkill();
    }

    protected override void OnDestroyed() => button?.Destroy();

    private void BreakGuard()
    {
        // Set before the lookups, so a missing battle or boss is not searched for again; the cast
        // still follows.
        guardBreak = true;
        if (Scenes.FindFirst<LogicInterface>() is not { } battle || DieSystem.instance is not { } dieSystem)
            return;
        var combatants = battle.World.GetEntities(Aspect.All(typeof(SkillComponent)));
        // Takes the first entity with skills that is neither the hero nor a pet, so a scene with
        // other monsters may yield one of those.
        if (combatants.FirstOrDefault(entity => entity != battle.EntityToControl && !BattleUtils.IsPet(entity)) is not { } boss)
            return;
        boss.GetComponent<SkillComponent>()!.Character!.InterruptChannelingSkill();
        dieSystem.UpdateBossEntity(boss);
        dieSystem.TriggerVulnerableState();
        dieSystem.TriggerVulnerableStateAndStartDistanceTracking();
    }
}
