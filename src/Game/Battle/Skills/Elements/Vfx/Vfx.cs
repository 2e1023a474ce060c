namespace Vitrail.Battle;

/// <summary>A visual effect shown while a skill runs, and possibly for a while after it.</summary>
public sealed partial class Vfx : Loopable
{
    private readonly VfxAction vfxAction;
    private readonly Logic logic;

    public Vfx(
        VfxAction vfxAction,
        Skills.Environment environment,
        Skills.Character caster,
        SkillCastingSource castingSource,
        Skill parentSkill,
        TemplateArgs? templateArgs
    )
    {
        this.vfxAction = vfxAction;
        var timeToLive = vfxAction.timeToLiveInSeconds;
        logic = vfxAction.baseVfx switch
        {
            VfxAction.SpawnTemplateVfx vfx => new SpawnTemplate(
                vfx,
                vfxAction.ShowTimeToLiveInSeconds(),
                environment,
                caster,
                castingSource,
                parentSkill,
                templateArgs
            ),
            VfxAction.ChangeMaterialColorVfx vfx => new ChangeMaterialColor(vfx, timeToLive, caster),
            VfxAction.ChangeMaterialVfx vfx => new ChangeMaterial(vfx, timeToLive, caster),
            VfxAction.DashVantleVfx vfx => new DashVantleVfxLogic(vfx, caster),
            VfxAction.ChangeWeaponMaterialVfx vfx => new ChangeWeaponMaterialLogic(vfx, timeToLive, caster, environment),
            var vfx => throw new InvalidOperationException($"Missing logic to create vfx of type {vfx.vfxType}"),
        };
        if (!vfxAction.lifecycleDependOnParentSkill)
            Tasks.Run(DestroyInTime());
    }

    /// <summary>One kind of effect. Times are seconds.</summary>
    public interface Logic
    {
        bool IsFinish { get; }
        float TimeToLive { get; }

        void Update(float dt);
        void LateUpdate(float dt) { }

        /// <summary>The effect is to end soon.</summary>
        void Interrupt();

        /// <summary>Restores everything that was changed.</summary>
        void DestroyVfx();

        void IncreaseTimeToLiveBy(float seconds) => throw new NotSupportedException($"The time of {GetType().Name} is fixed");
    }

    public bool IsFinished => logic.IsFinish;
    public bool EndsWithSkill => true;

    /// <summary>Null for an effect that has no object of its own, was not shown, or is back in the pool.</summary>
    public SceneObject? SpawnedObject => logic is SpawnTemplate { IsReturned: false } spawned ? spawned.Vfx?.Owner : null;

    public Logic ShowLogic() => logic;

    public void Update(float dt)
    {
        if (!logic.IsFinish)
            logic.Update(dt);
    }

    public void LateUpdate(float dt) => logic.LateUpdate(dt);

    public void Interrupt()
    {
        logic.Interrupt();
        if (vfxAction.lifecycleDependOnParentSkill)
            logic.DestroyVfx();
    }

    /// <summary>Concerns effects of their own, as the next two do.</summary>
    public void SetVfxPosition(Vector2 position, Quaternion rotation) => (logic as SpawnTemplate)?.SetVfxPosition(position, rotation);

    public void PauseForLockFrame() => (logic as SpawnTemplate)?.PauseForLockFrame();

    public void UnpauseForLockFrame() => (logic as SpawnTemplate)?.UnpauseForLockFrame();

    /// <summary>The skill may be long gone by then.</summary>
    private IEnumerator<Wait> DestroyInTime()
    {
        var known = logic.TimeToLive;
        yield return Wait.Seconds(vfxAction.ShowTimeToLiveInSeconds());
        while (logic.TimeToLive > known)
        {
            var more = logic.TimeToLive - known;
            known += more;
            yield return Wait.Seconds(more);
        }
        logic.DestroyVfx();
    }
}
