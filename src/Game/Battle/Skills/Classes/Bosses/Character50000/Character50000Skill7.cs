namespace Vitrail.Battle;

/// <summary>Moves the caster to one of several preset places, each with its own turn, facing and idle clip.</summary>
public sealed class Character50000Skill7 : DefaultSkill
{
    private readonly Schedule schedule = new();

    public Character50000Skill7(Dependencies dependencies)
        : base(dependencies)
    {
        var info = dependencies.Extras<Info>();
        var orders = info.ordersToUse.SplitToIntArray(',');
        var place = info.positions[orders[BattleUtils.RandomRangeInt(0, orders.Length)] - 1];
        schedule.Add(Seconds(place.activeFrame), () => Relocate(place));
        schedule.RunDue(0);
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        schedule.RunDue(Elapsed);
    }

    private void Relocate(Pos place)
    {
        Movement.ForceSetPosition(place.position);
        Caster.SceneObject.GetOrAdd<DrawnTurn>().Degrees = Angles.Wrap(place.angle);
        Entity.GetComponent<AnimationComponent>()!.Animation!.OverrideIdleAnimation(place.fadeinAnimation);
        Movement.SetFacingDirectionWithoutRotation(place.ShowDirection());
        Movement.MovingDirection = place.ShowDirection().ToNormalizedVector2();
    }

    public class Info
    {
        public List<Pos> positions = [];

        /// <summary>Position numbers from 1, separated by commas. One is drawn at random.</summary>
        public string ordersToUse = "";
    }

    public class Pos
    {
        /// <summary>A label for authors.</summary>
        public string name = "";
        public int activeFrame;

        /// <summary>In the world.</summary>
        public Vector3 position;

        /// <summary>The <see cref="DrawnTurn"/> of the idle clip.</summary>
        public float angle;

        /// <summary>The idle clip from then on.</summary>
        public string fadeinAnimation = "";

        /// <summary>Where attacks point; the figure is not mirrored.</summary>
        public string direction = nameof(Direction.Right);

        public Direction ShowDirection() => Enum.Parse<Direction>(direction);
    }
}
