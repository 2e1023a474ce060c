/*
 * Measures, for each combination of map, camera and collider that the dungeon config uses, whether
 * the ground stays above the controls and whether fighters at the walls stay in view. Open creates
 * the camera and walls of a place, an empty body takes the position of a fighter, and Look gives
 * the visible area for a window shape. The hero 1_1 is counted among the fighters of every place.
 * The tests over all places collect their faults and report them together, while the duel test
 * asserts directly.
 */
using Vitrail.Configuration;

namespace Vitrail.Game.Tests;

/// <summary>What the battle's camera shows of every place, at all shapes of the window.</summary>
public sealed class BattleViewTests : BattleRun
{
    /// <summary>
    /// Ratios of about 1.33, 1.78 and 2.33, from narrow to wide.
    /// </summary>
    private static readonly (int Width, int Height)[] Shapes = [(1024, 768), (1280, 720), (1680, 720)];

    /// <summary>Units by which a figure reaches past its middle with its back.</summary>
    private readonly Dictionary<string, float> backs = [];

    /// <summary>Each place as battles use it, with all that fight there.</summary>
    private ILookup<(int Map, string Camera, string Collider), string> Places =>
        (
            from node in ConfigManager.GetConfig<DungeonConfig>().GetAllNodes()
            from fighter in FoesOf(node).Append("1_1")
            select ((node.mapId, node.camera, node.terrainCollider), fighter)
        ).ToLookup(pair => pair.Item1, pair => pair.fighter);

    /// <summary>The controls' side of it is tested for every layout.</summary>
    [Fact]
    public void The_ground_lies_above_the_room_for_the_controls()
    {
        const float roomForControls = CameraSettings.PlayLine * Interface.MinHeight;
        var faults = new List<string>();
        foreach (var place in Places)
        {
            var (camera, walls) = Open(place.Key);
            var body = SceneObject.Create("Body").Transform;
            // Five units inside the inner face of the left wall, set down on the ground by the
            // collider.
            body.Position = walls.ClampPositionToGround(new(InnerEdge(walls.left, -1) + 5, 0));
            camera.AddTarget(body);
            foreach (var (width, height) in Shapes)
            {
                var view = Look(camera, width, height);
                // The share of the view below the body, turned into interface units: ground 2
                // units up in a view 10 high is 0.2, or 200 of an interface 1000 high.
                // Interface.Height is read after Look because Look changes the screen size.
                var ground = (body.Position.Y - view.Bottom) / view.Height * Interface.Height;
                if (ground < roomForControls - 1)
                    faults.Add($"{place.Key} at {width} x {height}: the ground lies at {ground}");
            }
            body.Owner.DestroyNow();
            camera.Owner.DestroyNow();
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Whoever_stands_at_an_end_of_a_place_is_seen_whole()
    {
        var faults = new List<string>();
        foreach (var place in Places)
        {
            var (camera, walls) = Open(place.Key);
            var fighters = place.Distinct().ToList();
            // The side is -1 for left and 1 for right, so one formula serves both ends by
            // mirroring.
            foreach (var (side, wall) in new[] { (-1, walls.left), (1, walls.right) })
            {
                // The worst case is whoever reaches furthest past the wall, not whoever has the
                // longest back. A back of 2 with radius 0.5 passes it by 1.5, a back of 2.2 with
                // radius 1 only by 1.2.
                var farthest = fighters.MaxBy(id => BackOf(id) - RadiusOf(id))!;
                var edge = InnerEdge(wall, side);
                var body = SceneObject.Create("Body").Transform;
                // One radius from the wall is as near as the collider lets a fighter stand.
                body.Position = new(edge - side * RadiusOf(farthest), 0);
                camera.AddTarget(body);
                foreach (var (width, height) in Shapes)
                {
                    var view = Look(camera, width, height);
                    // The fighter is taken to face the middle of the place, so the back points
                    // outwards.
                    var back = body.Position.X + side * BackOf(farthest);
                    if (back < view.Left || back > view.Right)
                        faults.Add($"{place.Key} at {width} x {height}: {farthest} reaches {back}, the view {view.Left} to {view.Right}");
                }
                body.Owner.DestroyNow();
            }
            camera.Owner.DestroyNow();
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>The walls of a duel stand near enough for one view.</summary>
    [Fact]
    public void Duellists_at_opposite_ends_are_both_seen()
    {
        var (camera, walls) = Open((99, "CathedralYard", "CathedralYard"));
        camera.TargetMargin = PvpEntitySpawner.RoomAroundFighter;
        foreach (var (side, wall) in new[] { (-1, walls.left), (1, walls.right) })
        {
            var body = SceneObject.Create("Body").Transform;
            body.Position = new(InnerEdge(wall, side) - side * RadiusOf("1_1"), 0);
            camera.AddTarget(body);
        }
        foreach (var (width, height) in Shapes)
        {
            var view = Look(camera, width, height);
            // The range is narrowed by a back's length on both sides, so each duellist fits
            // whichever way he faces.
            Assert.All(
                camera.Targets,
                target => Assert.InRange(target.Transform.Position.X, view.Left + BackOf("1_1"), view.Right - BackOf("1_1"))
            );
            // Keeps the test from passing merely because the camera zooms out without limit.
            Assert.InRange(view.Width, 0, 24);
        }
    }

    /// <summary>
    /// Boss maps take their foes from the boss mode config and the others from their spawner. Blood
    /// tower maps yield none, so only the hero is measured there.
    /// </summary>
    private IEnumerable<string> FoesOf(DungeonConfig.Node node)
    {
        if (node.mapId.IsBoss())
            return ConfigManager
                .GetConfig<NewBossModeConfig>()
                .Spawns.Where(spawn => spawn.DungeonId.NodeId == node.nodeId)
                .Select(spawn => spawn.monsterId);
        if (node.mapId.IsBloodTower())
            return [];
        var spawner = Templates.Find($"Maps/Map{node.mapId}/Spawner/{node.spawner}")!.Get<DungeonSpawnConfig>()!;
        // Must run before configObject is read.
        spawner.Deserialize();
        return spawner.configObject.ListLevelsByMonsterId().Select(pair => pair.Key);
    }

    private static (Camera2D Camera, MapColliderBoundariesConfig Walls) Open((int Map, string Camera, string Collider) place) =>
        (
            Templates.Instantiate(Templates.Find($"Maps/Map{place.Map}/Camera/{place.Camera}")!).Get<Camera2D>()!,
            Templates
                .Instantiate(Templates.Find($"Maps/Map{place.Map}/TerrainCollider/{place.Collider}")!)
                .Get<MapColliderBoundariesConfig>()!
        );

    private Rect Look(Camera2D camera, int width, int height)
    {
        // The order matters: the new size comes first, then the camera jumps to its targets, and a
        // step passes before the area is read.
        Screen.SetSize(width, height);
        camera.Jump();
        Steps(1);
        return camera.Get<Camera>()!.ViewArea;
    }

    /// <summary>
    /// Moves half the wall's width towards the middle: a left wall at -1 with width 2 gives 0, a
    /// right wall at 33 gives 32.
    /// </summary>
    private static float InnerEdge(SceneObject wall, int side) => wall.Transform.Position.X - side * wall.Get<BoxCollider>()!.Size.X / 2;

    private static float RadiusOf(string id) =>
        Templates.Find(CharacterTemplateLoader.ShowPath(new(id)))!.Get<ColliderConfigData>()!.radius;

    /// <summary>Figures are drawn facing right.</summary>
    private float BackOf(string id)
    {
        // Measuring needs an instance and two steps, so each id is measured once and remembered.
        if (backs.TryGetValue(id, out var known))
            return known;
        var figure = Templates.Instantiate(Templates.Find(CharacterTemplateLoader.ShowPath(new(id)))!);
        Steps(2);
        var drawn = figure.GetAllInChildren<Renderer>().Where(renderer => renderer.Owner.ActiveInScene).Select(renderer => renderer.Bounds);
        // Facing right, the back is the leftmost drawn point, so -1.8 becomes 1.8. Empty bounds
        // are left out because they would distort the minimum; a figure that draws nothing makes
        // Min throw.
        var back = -drawn.Where(bounds => !bounds.IsEmpty).Min(bounds => bounds.Left);
        figure.DestroyNow();
        return backs[id] = back;
    }
}
