/*
 * Checks casts, overlap queries and bounds of box, sphere and capsule colliders. Place and Box put
 * solids into the scene, and InCircle collects what a circle overlaps. Most tests compare against
 * values worked out by hand, while the last one plays casts and overlaps against each other on
 * random shapes. Colliders are found as soon as they are placed, without running a frame, so a
 * test must take account of all solids it has created so far.
 */
namespace Vitrail.Engine.Tests;

public sealed class CollisionTests : TestRun
{
    /// <summary>
    /// These are layer numbers, not masks; a query needs 1 &lt;&lt; Wall to select the layer.
    /// </summary>
    private const int Wall = 3,
        Creature = 1;
    private readonly List<Collider> found = [];

    /// <summary>
    /// The layer and position are set before the collider is added, so it enters the scene where it
    /// belongs. The position is local, which matters when a parent is given.
    /// </summary>
    private static T Place<T>(T collider, Vector3 position, int layer = Wall, SceneObject? parent = null)
        where T : Collider
    {
        var owner = SceneObject.Create("solid", parent);
        owner.Layer = layer;
        owner.Transform.LocalPosition = position;
        return owner.Add(collider);
    }

    private static BoxCollider Box(float x, float y, float width, float height) =>
        Place(new BoxCollider { Size = new(width, height, 1) }, new(x, y));

    /// <summary>
    /// The shared list is emptied first and the result is a copy, so an earlier result stays valid
    /// after the next query.
    /// </summary>
    private Collider[] InCircle(Vector2 center, float radius, int mask = Layers.All)
    {
        found.Clear();
        Collisions.FindInCircle(center, radius, mask, found);
        return [.. found];
    }

    [Fact]
    public void Casts_return_distance_point_and_normal()
    {
        Box(0, 0, 4, 2); // -2..2, -1..1
        Place(new SphereCollider { Radius = 1 }, new(10, 0));
        Place(new CapsuleCollider { Radius = 1, Height = 4 }, new(20, 0)); // straight from -1 to 1
        // Directions need not have unit length, as here and in the case with (7, 0); distances are
        // in world units all the same. The corner at (-2, 1) lies 2 * sqrt(2) from (-4, 3), and
        // the radius of 0.5 is taken off.
        var diagonal = new Vector2(1, -1);
        var half = MathF.Sqrt(0.5f);
        (Vector2 From, float Radius, Vector2 Way, float Distance, Vector2 Point, Vector2 Normal)[] cases =
        [
            (new(0, 5), 0, Vector2.Down, 4, new(0, 1), Vector2.Up),
            (new(-5, 0.5f), 0, new(7, 0), 3, new(-2, 0.5f), Vector2.Left),
            (new(-5, 0.5f), 0.5f, Vector2.Right, 2.5f, new(-2, 0.5f), Vector2.Left),
            (new(-4, 3), 0.5f, diagonal, 2 * MathF.Sqrt(2) - 0.5f, new(-2, 1), new(-half, half)), // onto a corner
            (new(10, 5), 0.5f, Vector2.Down, 3.5f, new(10, 1), Vector2.Up),
            (new(20, 9), 0, Vector2.Down, 7, new(20, 2), Vector2.Up),
            (new(25, 0.9f), 0, Vector2.Left, 4, new(21, 0.9f), Vector2.Right),
            (new(0, 1), 0, Vector2.Down, 0, new(0, 1), Vector2.Up), // touching, and going in
            (new(5, 9000), 1, Vector2.Down, -1, default, default), // past everything
            (new(-5, 1), 0, Vector2.Right, -1, default, default), // along the top: on to the sphere
            (new(0, 1.5f), 0.5f, Vector2.Right, -1, default, default),
        ];
        foreach (var (from, radius, way, distance, point, normal) in cases)
        {
            // A negative distance marks an expected miss. Those casts are limited to 8 units, so
            // the one along the top of the box ends before it can reach the sphere at x = 10.
            var isHit = Collisions.CastCircle(from, radius, way, distance < 0 ? 8 : float.PositiveInfinity, Layers.All, out var hit);
            Assert.True(distance >= 0 == isHit, $"from {from} {way}");
            if (!isHit)
                continue;
            Assert.Equal(distance, hit.Distance, 3);
            // The point lies on the solid, not at the centre of the moving circle: a circle of
            // radius 0.5 coming from x = -5 stops after 2.5, but the point is at x = -2.
            Assert.True((point - (Vector2)hit.Point).Length < 0.001f && (normal - (Vector2)hit.Normal).Length < 0.001f, $"{from}: {hit}");
        }
    }

    [Fact]
    public void A_cast_ignores_colliders_it_starts_in_and_excluded_ones()
    {
        var near = Box(0, 0, 2, 2);
        var far = Box(5, 0, 2, 2);
        // The ray starts at the centre of the near box, which therefore does not count, and goes
        // on to the far one.
        Assert.True(Collisions.CastRay(Vector2.Zero, Vector2.Right, 100, Layers.All, out var hit));
        Assert.Same(far, hit.Collider);
        // The circle reaches to x = 0.7 and so overlaps the near box from the start; moving deeper
        // into it is no hit.
        Assert.True(Collisions.CastCircle(new(1.2f, 0), 0.5f, Vector2.Left, 100, Layers.All, out hit) is false);
        Assert.True(Collisions.CastRay(new(-5, 0), Vector2.Right, 100, Layers.All, out hit, [near]));
        Assert.Same(far, hit.Collider);
        // The near box begins 4 units from the start, just beyond the limit of 3.9.
        Assert.False(Collisions.CastRay(new(-5, 0), Vector2.Right, 3.9f, Layers.All, out _));
        // A direction of zero length gives no hit rather than an error.
        Assert.False(Collisions.CastRay(new(-5, 0), Vector2.Zero, 100, Layers.All, out _));

        // Asked directly, the far collider answers for itself, so the near box in between does not
        // block the ray.
        Assert.True(far.CastRay(new(-5, 0), Vector2.Right, 100, out hit) && hit.Distance == 9);
        Assert.True(near.Contains(new(0.9f, 0.9f)));
        // A point exactly on the edge is not contained, and a ray from inside misses when a single
        // collider is asked, too.
        Assert.False(near.Contains(new(1, 0)) || near.CastRay(Vector2.Zero, Vector2.Right, 100, out _));
    }

    [Fact]
    public void Changes_count_in_the_very_next_query()
    {
        var parent = SceneObject.Create("parent");
        // The centre is shifted so that the box covers x from 0 to 2, all on one side of its
        // owner. That makes turning and mirroring visible to the probe at x = 1.5.
        var box = Place(new BoxCollider { Size = new(2, 2, 1), Center = new(1, 0) }, Vector3.Zero, parent: parent);
        var body = box.Owner;
        // Each action breaks the match when given false and restores it when given true. A new
        // entry must undo itself completely, because the next round starts by expecting the box to
        // be found.
        Action<bool>[] changes =
        [
            on => box.Enabled = on,
            on => parent.Active = on,
            on => body.Layer = on ? Wall : Creature,
            on => parent.Transform.Position = on ? Vector3.Zero : new(0, 9),
            on => box.Center = on ? new(1, 0) : new(3, 0),
            on => box.Size = on ? new(2, 2, 1) : new(0.5f, 2, 1),
            on => body.Transform.LocalEuler = on ? Vector3.Zero : new(0, 180, 0), // looking left
            on => parent.Transform.LocalScale = on ? Vector3.One : new(-1, 1, 1),
            on => parent.Transform.LocalScale = on ? Vector3.One : new(0.2f, 1, 1),
        ];
        for (var i = 0; i < changes.Length; i++)
        {
            Assert.Equal([box], InCircle(new(1.5f, 0), 0.2f, 1 << Wall));
            changes[i](false);
            Assert.True(InCircle(new(1.5f, 0), 0.2f, 1 << Wall).Length == 0, $"change {i}");
            changes[i](true);
        }
        parent.Transform.LocalScale = new(-2, 3, 1);
        // Scaling by -2 takes x from 0..2 to -4..0, and by 3 takes y from -1..1 to -3..3. The
        // bounds must come out ordered although the scale is negative.
        Assert.Equal(new Rect(-4, -3, 0, 3), box.Bounds);
        body.DestroyNow();
        Assert.Empty(InCircle(Vector2.Zero, 100));
    }

    [Fact]
    public void Copies_collide_on_their_own_and_templates_not_at_all()
    {
        // An object built with new is a template outside the scene, so its collider must not be
        // found; the instances made from it are.
        var template = new SceneObject("template", new SphereCollider { Radius = 1 });
        Assert.Empty(InCircle(Vector2.Zero, 5));
        var first = Templates.Instantiate(template);
        var second = Templates.Instantiate(first);
        second.Transform.Position = new(3, 0);
        Assert.Equal([first.Get<Collider>()!, second.Get<Collider>()!], InCircle(Vector2.Zero, 5));
        // Switching a collider off and on must neither list it twice nor change its place in the
        // result.
        first.Get<Collider>()!.Enabled = false;
        first.Get<Collider>()!.Enabled = true;
        Assert.Equal([first.Get<Collider>()!, second.Get<Collider>()!], InCircle(Vector2.Zero, 5));
        // The second sphere begins at x = 2, outside this smaller circle.
        Assert.Single(InCircle(Vector2.Zero, 1));
    }

    [Fact]
    public void Overlaps_respect_turns_and_round_corners()
    {
        // Turned by 45 degrees, the long half of 2 points along the diagonal. The point (1.4, 1.4)
        // is 1.98 away from the centre and inside; (1.6, 1.6) is 2.26 away, too far for a radius
        // of 0.1.
        var box = Box(0, 0, 4, 2);
        box.Owner.Transform.LocalEuler = new(0, 0, 45);
        // The upper cap is centred at (10, 1) with radius 1. FindInBox takes half extents: from
        // (11.5, 2.5), 0.7 leaves the nearest corner 1.13 from that centre, while 0.9 brings it to
        // 0.85.
        var capsule = Place(new CapsuleCollider { Radius = 1, Height = 4 }, new(10, 0));
        (Action<List<Collider>> Find, Collider? Expected)[] cases =
        [
            (list => Collisions.FindInCircle(new(1.6f, 1.6f), 0.1f, Layers.All, list), null),
            (list => Collisions.FindInCircle(new(1.4f, 1.4f), 0.1f, Layers.All, list), box),
            (list => Collisions.FindInBox(new(2, -0.5f), new(0.5f, 0.5f), 0, Layers.All, list), null), // only the upright rectangles meet
            (list => Collisions.FindInBox(new(2, -0.5f), new(0, 5), 0, Layers.All, list), box), // a line
            (list => Collisions.FindInBox(new(0, 0), new(0.1f, 0.1f), 30, Layers.All, list), box), // wholly inside
            (list => Collisions.FindInBox(new(11.5f, 2.5f), new(0.7f, 0.7f), 0, Layers.All, list), null), // beside the cap
            (list => Collisions.FindInBox(new(11.5f, 2.5f), new(0.9f, 0.9f), 0, Layers.All, list), capsule),
            (list => Collisions.FindInCapsule(new(11.9f, -3), new(11.9f, 3), 0.95f, Layers.All, list), capsule),
            (list => Collisions.FindInCapsule(new(12, -3), new(12, 3), 1, Layers.All, list), null), // touching is not overlapping
        ];
        for (var i = 0; i < cases.Length; i++)
        {
            found.Clear();
            cases[i].Find(found);
            // The query is repeated into the same list, which must still hold the collider once.
            cases[i].Find(found);
            Assert.True(found.SequenceEqual(cases[i].Expected is { } one ? [one] : []), $"case {i}");
        }
    }

    /// <summary>Casts and overlaps are computed in different ways; here they must agree about any two shapes.</summary>
    [Fact]
    public void A_moving_circle_stops_where_it_begins_to_overlap()
    {
        // The fixed seed repeats the same shapes on each run, so a failure can be reproduced.
        var random = new RandomSource(7);
        var hits = 0;
        for (var i = 0; i < 3000; i++)
        {
            Collider collider = (i % 3) switch
            {
                0 => new BoxCollider { Size = new(random.Range(0.1f, 4), random.Range(0.1f, 4)) },
                1 => new SphereCollider { Radius = random.Range(0.1f, 2) },
                _ => new CapsuleCollider { Radius = random.Range(0.1f, 1), Height = random.Range(0.1f, 4) },
            };
            Place(collider, new(random.Range(-1f, 1), random.Range(-1f, 1)));
            collider.Transform.LocalEuler = new(0, 0, random.Range(0, 360));
            var (from, way) = (new Vector2(random.Range(-9f, 9), random.Range(-9f, 9)), new Vector2(1, 0).Rotated(random.Range(0, 360)));
            var radius = random.Range(0.01f, 2);
            var starts = InCircle(from, radius).Length > 0;
            if (Collisions.CastCircle(from, radius, way, 30, Layers.All, out var hit))
            {
                hits++;
                // A circle that overlaps the solid at the start must not report a hit.
                Assert.False(starts);
                // Just before the stop a slightly smaller circle is still free, and at the stop a
                // slightly larger one overlaps. The small margins absorb rounding in the two
                // computations.
                Assert.Empty(InCircle(from + way * (hit.Distance - 0.002f), radius - 0.001f));
                Assert.NotEmpty(InCircle(from + way * hit.Distance, radius + 0.002f));
                Assert.Equal(radius, Vector2.Distance(from + way * hit.Distance, hit.Point), 2);
            }
            else if (!starts)
            {
                // After a miss the whole way of 30 units is sampled every quarter unit. Circles
                // that began inside the solid are left out, since for them a miss says nothing
                // about the way.
                for (var at = 0f; at < 30; at += 0.25f)
                    Assert.Empty(InCircle(from + way * at, radius - 0.02f));
            }
            // Leaves the scene empty, so each round deals with a single collider.
            collider.Owner.DestroyNow();
        }
        // Guards the test itself: of 3000 rounds, at least 300 must take the hit branch and at
        // least 1000 must not.
        Assert.InRange(hits, 300, 2000);
    }
}
