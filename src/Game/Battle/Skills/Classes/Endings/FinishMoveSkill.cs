using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A hero's finishing move on a defeated boss or duellist. It hides the battle interface until it ends.</summary>
public class FinishMoveSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private const float StepBackSeconds = 0.25f;

    private readonly Info info = dependencies.Extras<Info>();
    private bool isUIHidden;

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        if (Environment.FindEnemy(caster) is not { } victim)
            return;
        var way = victim.Position.X - caster.Position.X;
        if (MathF.Abs(way) >= info.minGap)
            return;
        caster.TurnToward(way);
        caster.Dash(MathF.Abs(way) - info.minGap, StepBackSeconds, blendTime: 0, constantSpeed: false);
    }

    public override void OnFinish(Character caster)
    {
        base.OnFinish(caster);
        if (isUIHidden)
            Environment.UiRoot.Active = true;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (isUIHidden || Elapsed < Seconds(info.hideUIAt))
            return;
        isUIHidden = true;
        Environment.UiRoot.Active = false;
    }

    public class Info
    {
        /// <summary>How close the hero must come before the move is offered.</summary>
        public float distance;

        /// <summary>A hero who stands nearer to the victim steps back to this distance.</summary>
        public float minGap;

        /// <summary>The frame at which the battle interface is hidden.</summary>
        public int hideUIAt;
    }
}
