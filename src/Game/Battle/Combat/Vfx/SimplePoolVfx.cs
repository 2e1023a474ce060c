namespace Vitrail.Battle;

/// <summary>Pools the effects of skills, so that repeated effects do not allocate. It lives as long as its scene.</summary>
public sealed class SimplePoolVfx : Component
{
    private static readonly RunState<SimplePoolVfx?> Current = new(() => null);

    private readonly Dictionary<SceneObject, Stack<SceneObject>> freeByTemplate = [];
    private readonly Dictionary<SceneObject, SceneObject> templateByLent = [];

    public static SimplePoolVfx Instance =>
        Current.Value.IfAlive() ?? (Current.Value = SceneObject.Create(nameof(SimplePoolVfx)).Add<SimplePoolVfx>());

    /// <summary>Returns a started effect, which the caller positions.</summary>
    public SceneObject InstantiateObject(SceneObject template)
    {
        var free = freeByTemplate.GetOrAdd(template);
        SceneObject? effect = null;
        while (effect is not { IsAlive: true } && free.TryPop(out effect)) { }
        effect = effect.IfAlive() ?? Templates.Instantiate(template, Owner);
        templateByLent.Add(effect, template);
        effect.Active = true;
        return effect;
    }

    /// <summary>Shows an effect at a place until it is over.</summary>
    public void PlayOnce(SceneObject template, Vector3 position)
    {
        var effect = InstantiateObject(template);
        effect.Transform.Position = position;
        Tasks.WaitThenInvoke(effect.GetFxDuration(), () => ReturnPool(effect), effect);
    }

    /// <summary>The effect looks again as it was made.</summary>
    public void ReturnPool(SceneObject? effect)
    {
        if (effect is not { IsAlive: true })
            return;
        if (!templateByLent.Remove(effect, out var template))
        {
            if (effect.Parent == Owner)
                return;
            DLog.Log($"Pool not container {effect.Name}");
            effect.Destroy();
            return;
        }
        effect.Active = false;
        effect.Get<ParticleRotation>()?.ResetAllFlips();
        effect.Parent = Owner;
        effect.Transform.LocalPosition = Vector3.Zero;
        effect.Transform.LocalEuler = template.Transform.LocalEuler;
        effect.Transform.LocalScale = template.Transform.LocalScale;
        freeByTemplate[template].Push(effect);
    }
}
