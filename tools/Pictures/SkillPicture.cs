/*
 * Stages a fight in a Sparring and saves chosen frames of it as a strip of cells. The static Paint
 * owns the Sparring and reports its hits and errors, with 1 as the result if there was an error.
 * The private Paint sets up the fight, aims the camera and plays a script whose callback captures
 * the cells. Capture requests the hit box outlines just before it takes a cell.
 */
using Vitrail.Battle;
using Vitrail.Engine;
using Vitrail.Foundation.Gizmos;
using Vitrail.Showroom;

namespace Vitrail.Pictures;

/// <summary>A strip of frames of a skill or a script in a real fight, with effects, hit boxes and a victim.</summary>
internal sealed class SkillPicture(Sparring sparring, Options options)
{
    /// <summary>
    /// Groups up to this one count as heroes, which decides the default victim in SetupFor.
    /// </summary>
    private const int LastHeroGroup = 5;
    private static readonly Color HitBoxColor = Color.Parse("00ff66");

    private readonly CellSheet cells = new(options.Whole("width", 330), options.Whole("height", 220));

    /// <param name="subject">A skill's id, or a character's id if the options hold a script.</param>
    public static int Paint(string subject, string picture, Options options)
    {
        using var sparring = new Sparring();
        new SkillPicture(sparring, options).Paint(subject, picture);
        foreach (var (frame, damage) in sparring.Hits)
            Console.WriteLine($"hit at frame {frame}: {damage}");
        foreach (var error in sparring.Errors.Distinct())
            Console.Error.WriteLine(error);
        return sparring.Errors.Count == 0 ? 0 : 1;
    }

    private void Paint(string subject, string picture)
    {
        // A letter marks a skill: 1_Skill1_2 has some, while 1_1 is a character's id.
        var skill = subject.Any(char.IsLetter) ? new SkillId(subject) : null;
        Screen.SetSize(cells.Width, cells.Height);
        sparring.SetUp(SetupFor(skill == null ? new(subject) : new(skill.GroupId, options.Whole("sub", 1)), skill));
        // Frame reads the caster's position, so the fight has to be set up first.
        Frame();

        var (from, every) = (options.Whole("from", 1), options.Whole("every", 2));
        // Without a play option the subject itself is the script, so a skill's id becomes its
        // first word.
        var script = options.Text("play", subject);
        // The wait at the end lets frames go on after the last word: 35 for a skill, 0 for a
        // character, unless given.
        sparring.Play(
            $"{script} wait*{options.Whole("wait", skill == null ? 0 : 35)}",
            () =>
            {
                // With from=3 and every=2 this captures frames 3, 5, 7 and so on.
                if (sparring.Frame >= from && (sparring.Frame - from) % every == 0)
                    Capture();
            }
        );
        cells.Save(picture, options.Whole("columns", 6));
        Console.WriteLine($"{picture}: {cells.Count} cells, from frame {from}, every {every} frames");
    }

    private SparringSetup SetupFor(CharacterId caster, SkillId? skill)
    {
        var isHero = caster.GroupId <= LastHeroGroup;
        var setup = new SparringSetup(caster, new(options.Text("victim", isHero ? "1100_1" : "1_1")));
        // The default style is the skill's level held within 1 to 3, so level 5 gives 3; a style
        // from the options is not clamped. Other values left out keep what SparringSetup starts
        // with.
        return setup with
        {
            X = options.Number("at", setup.X),
            Distance = options.Number("distance", setup.Distance),
            Style = options.Whole("style", Math.Clamp(skill?.Level ?? 1, 1, 3)),
            Granted = skill,
            VictimHealth = options.Whole("health", setup.VictimHealth),
            Place = options.Text("place", setup.Place),
        };
    }

    /// <summary>The camera keeps the ground near the lower edge and follows the caster sideways.</summary>
    private void Frame()
    {
        // The default 4.6 gives a size of 2.3 and an upward offset of 1.932. With size as half the
        // visible height, the ground lies 0.368 above the lower edge.
        var tall = options.Number("tall", 4.6f);
        var camera = sparring.Camera;
        camera.Get<CameraBounds>()?.Enabled = false;
        (camera.Size, camera.Offset, camera.LookAhead, camera.SmoothnessX) = (
            tall / 2,
            new(options.Number("x", 1.2f), tall * 0.42f),
            0,
            0.1f
        );
        // The camera's target copies the caster's X but stays at height 0, so a jump does not lift
        // the view.
        var focus = SceneObject.Create("Focus").Transform;
        focus.Position = new(sparring.Caster.Position.X, 0);
        sparring.Sandbox.BeforeStep.listeners += _ => focus.Position = new(sparring.Caster.Position.X, 0);
        camera.AddTarget(focus);
        camera.Jump();
        GizmosDrawer.IsShown = options.Text("boxes", "yes") == "yes";
    }

    private void Capture()
    {
        foreach (var entity in sparring.Sandbox.World.EntityWorld.EntityManager.ActiveEntities)
            if (entity?.GetComponent<ProjectileComponent>() is { IsDestroyed: false } projectile)
                Outline(projectile);
        cells.Capture();
    }

    private static void Outline(ProjectileComponent projectile)
    {
        var centre = projectile.Movement.Position;
        // A shape without an outline throws, so a hit box is not silently left out of the picture.
        Foundation.Gizmos.Shape shape = projectile.Collider.CurrentHitBox switch
        {
            CastProjectileAction.BoxShape box => new CubeShape(centre, box.size),
            CastProjectileAction.CircleShape circle => new SphereShape(circle.radius, centre),
            CastProjectileAction.CapsuleShape capsule => new CapsuleShape(capsule.radius, capsule.height, centre, HitBoxColor),
            CastProjectileAction.ConeShape cone => new ConeShape(cone.widthTop, cone.widthBottom, cone.height, cone.n, centre, HitBoxColor),
            var other => throw new NotSupportedException($"There is no outline for a {other.shape}"),
        };
        shape.OverrideColor(HitBoxColor);
        GizmosDrawer.Instance.AddRequest(new(shape, duration: 0));
    }
}
