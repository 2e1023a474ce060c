namespace Vitrail.Battle;

/// <summary>Spends the highest level of aether that the caster can afford. Level i plays phases 0 to i - 1.</summary>
public class AetherSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private readonly AetherComponent? aether = dependencies.Caster.Entity.GetComponent<AetherComponent>();
    private int phaseEnd;
    private int phaseIndex;

    public override bool ShouldAutomaticallySwitchToNextPhase => false;
    public override bool IsFinish => base.IsFinish || phaseIndex >= phaseEnd;

    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        if (aether != null && info.aetherPoint.FindLastIndex(aether.IsAetherAvailable) is >= 0 and var level)
            GetSkill(level);
    }

    /// <summary>Pays for a level.</summary>
    protected virtual void GetSkill(int level)
    {
        aether!.Consume(info.aetherPoint[level]);
        phaseEnd = level + 1;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (phaseIndex >= info.aetherFrame.Count || PhaseElapsed < Seconds(info.aetherFrame[phaseIndex]))
            return;
        SwitchToNextPhase();
        phaseIndex++;
    }

    public class Info
    {
        /// <summary>The cost of each level, ascending.</summary>
        public List<int> aetherPoint = [];

        /// <summary>The frames before phase 0, then the length of each phase.</summary>
        public List<int> aetherFrame = [];
    }
}
