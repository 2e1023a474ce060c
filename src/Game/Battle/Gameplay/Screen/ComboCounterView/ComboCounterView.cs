namespace Vitrail.Battle;

/// <summary>Pops with every hit of the hero's combo, and has faded when the combo runs out.</summary>
public sealed class ComboCounterView : View
{
    public const float HIDE_DURATION = 0.5f;

    private static readonly EffectType[] Effects =
    [
        EffectType.ComboCount_1,
        EffectType.ComboCount_2,
        EffectType.ComboCount_3,
        EffectType.ComboCount_4,
        EffectType.ComboCount_5,
    ];

    [Child]
    private readonly Widget container;

    [Child]
    private readonly SceneObject wg_fx;

    [Child]
    private readonly Label lb;

    /// <summary>An echo of the number that grows and fades.</summary>
    [Child]
    private readonly Label lb_vantle;

    private List<SceneObject> vfx = [];
    private SceneObject? curFx;
    private int hits;

    /// <summary>In game time, like the combo itself, so that a pause does not hide it.</summary>
    private float secondsLeft;

    [Inject]
    private DungeonLogicBehaviour DungeonLogicBehaviour { get; set; }

    public void UpdateCombo(int count)
    {
        secondsLeft = ComboCounterSystem.COMBO_HOLD;
        container.Owner.Active = true;
        container.Alpha = 1;
        lb.Text = lb_vantle.Text = $"{count}";
        lb.Get<TweenScale>()!.Restart();
        lb_vantle.Owner.Active = false;
        lb_vantle.Owner.Active = count > 1;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        vfx = [.. Effects.Select(type => type.Instantiate(wg_fx, -1, updateRenderqueue: true)).OfType<SceneObject>()];
        DungeonLogicBehaviour.GetSystem<ComboCounterSystem>().ListenOnEntityUpdateCombo(OnUpdateCombo);
    }

    protected override void OnFrame()
    {
        secondsLeft -= Clock.Delta;
        container.Alpha = Math.Clamp(secondsLeft / HIDE_DURATION, 0, 1);
        container.Owner.Active = secondsLeft > 0;
    }

    private void OnUpdateCombo(Entity entity, int count)
    {
        if (entity != DungeonLogicBehaviour.EntityToControl || count <= 0)
            return;
        UpdateCombo(count);
        curFx.StopFx();
        curFx = vfx.Count > 0 ? vfx[hits++ % vfx.Count] : null;
        curFx.PlayFx();
    }
}
