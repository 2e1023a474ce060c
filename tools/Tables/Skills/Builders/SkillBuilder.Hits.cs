using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Tables;

// In all of these, "damage" is the share of the skill's power that one hit deals. Hits without it split what is left evenly.
public sealed partial class SkillBuilder
{
    /// <summary>A hit box first collides one step after its event; the rest covers the rounding of frames to seconds.</summary>
    private const double CollisionDelay = 0.6;

    /// <summary>A slash needs this long to get to its front.</summary>
    private const double SlashLead = 2.1;

    private readonly Dictionary<BaseAction, (double? Damage, int Hits)> damages = [];
    private readonly List<(string Path, object Effect)> slashes = [];

    /// <summary>The effect files that <see cref="Slash"/> asks for.</summary>
    public IReadOnlyList<(string Path, object Effect)> Slashes => slashes;

    /// <summary>A slash, its sound and the hit box that fits it.</summary>
    public SkillBuilder Swing(When when, Arc arc, Impact impact, double? damage = null, int frames = 2) =>
        Sound(when.Earlier(2), owner.SwingSound(id, slashes.Count), volume: 0.7, owner.SwingPitch)
            .Slash(when.Earlier(SlashLead), arc)
            .Hit(when, arc.Bounds(owner.Body).Grown(owner.HitMargin), impact, damage, frames);

    /// <summary>Only draws.</summary>
    public SkillBuilder Slash(When when, Arc arc)
    {
        var name = $"{SkillFiles.SlashFolder}/{id}_{slashes.Count + 1}";
        slashes.Add((AssetPaths.Effect(name), arc.ToEffect(owner.Color)));
        return Effect(when, name, arc.X, arc.Y, follows: true);
    }

    /// <summary>An invisible hit box that moves with the caster.</summary>
    /// <param name="every">Frames between two hits on the same victim; null for one hit.</param>
    public SkillBuilder Hit(When when, Area area, Impact impact, double? damage = null, int frames = 2, int? every = null)
    {
        var box = new MeleeProjectile
        {
            hitBoxes = [area.ToShape()],
            anchor = new CasterAnchorFollower(),
            lifetimes = [new DurationLifetime { lifetimeInSeconds = Units.Seconds(frames) }],
        };
        return Launch(when.Earlier(CollisionDelay), box, impact, damage, frames, every);
    }

    /// <summary>An invisible hit box that stays at the place with which a skill's class fires the event.</summary>
    public SkillBuilder HitAt(When when, Area area, Impact impact, double? damage = null, int frames = 2) =>
        Hit(when, area, impact, damage, frames).Adjust<CastProjectileAction>(hit => ((MeleeProjectile)hit.projectile).anchor = new NoneAnchorFollower { updatePosition = false });

    /// <inheritdoc cref="Hit" path="/param"/>
    public SkillBuilder Shoot(When when, Shot shot, Impact impact, double? damage = null, int? every = null) =>
        Launch(when, shot.ToProjectile(), impact, damage, shot.Frames, every);

    /// <summary>Shots that fall straight down from above the view, each onto marked ground. Each deals the skill's whole power.</summary>
    /// <param name="places">Units ahead of the caster.</param>
    public SkillBuilder Rain(int frame, Shot shot, double[] places, Impact impact)
    {
        const double Height = 7;
        const int Warning = 10;
        var fall = (int)Math.Ceiling(Height / shot.Speed * Units.FramesPerSecond);
        foreach (var x in places)
            MarkGround(frame - Warning, x - 0.5, x + 0.5, Warning + fall).Shoot(frame, shot with { X = x, Y = Height, Angle = -90, Frames = fall + 2 }, impact, damage: 1);
        return Sound(frame + fall, "ShatterSmall2");
    }

    /// <summary>Any projectile record. The skill runs on for its frames, because projectiles end with their skill.</summary>
    public SkillBuilder Launch(When when, BaseProjectile projectile, Impact impact, double? damage, int frames, int? every = null)
    {
        projectile.damageTickerConfig.intervalInSeconds = every is { } interval ? Units.Seconds(interval) : Math.Max(1, Units.Seconds(frames + 1));
        var action = new CastProjectileAction { projectile = projectile };
        if (impact.Modifiers().Select(modifier => new PlainEvent { modifierConfig = modifier }).ToList() is [_, ..] modifiers)
            action.plainEventsByOnHitPhases = [new() { onHitPhase = nameof(OnHitPhase.Damaged), plainEvents = modifiers }];
        damages[action] = (damage, every is { } step ? (frames + step - 1) / step : 1);
        return Do(when, action).Lasts((when.IsTimed ? when.Frame : lastFrame) + frames + 1);
    }

    private void ShareDamage(List<(When When, BaseEvent Event)> phase)
    {
        var actions = phase.Select(entry => entry.Event.action).Where(damages.ContainsKey).ToList();
        var left = 1 - actions.Sum(action => damages[action].Damage * damages[action].Hits ?? 0);
        var sharing = actions.Where(action => damages[action].Damage == null).Sum(action => damages[action].Hits);
        if (sharing > 0 && left <= 0) throw new InvalidOperationException($"{id}: no damage is left for the hits that name none");
        foreach (var action in actions) ((CastProjectileAction)action).projectile.damageScale = Units.Number(damages[action].Damage ?? left / sharing);
    }
}
