/*
 * Spawns a batch of monsters from the id and count typed into two inputs, and shows how many
 * creatures GROUP_B holds. The button created with the view runs Spawn, which places the batch
 * around the controlled hero; the total is counted afresh in every frame.
 */
namespace Vitrail.Battle;

/// <summary>A developers' panel that spawns monsters around the hero.</summary>
public sealed class SpawnTool : View
{
    private const int Scatter = 3;

    [Child]
    private readonly Button btnSpawn;

    [Child]
    private readonly TextInput lbMonsterId;

    [Child]
    private readonly TextInput lbCount;

    [Child]
    private readonly Label lbTotalMonster;

    [Inject]
    private DungeonLogicBehaviour DungeonLogicBehaviour { get; set; }

    public void Spawn()
    {
        try
        {
            var id = new CharacterId(int.Parse(lbMonsterId.Text), 1);
            var hero = DungeonLogicBehaviour.EntityToControl!.GetComponent<MovementComponent>()!.Position;
            // The count is parsed once, and zero or less spawns nothing. Each monster gets its own
            // offsets from the position read above; a vertical offset of -2 becomes 0, so none is
            // placed lower than the hero.
            for (var left = int.Parse(lbCount.Text); left > 0; left--)
                DungeonLogicBehaviour
                    .EntitySpawner.SpawnEntity(
                        id,
                        1,
                        hero.X + Offset(),
                        hero.Y + Math.Max(0, Offset()),
                        SpawnSource.Dungeon_System,
                        Direction.Right,
                        [1],
                        EntityGroup.GROUP_B
                    )
                    .Done();
        }
        catch (Exception error) when (error is FormatException or OverflowException or KeyNotFoundException)
        {
            // Mistyped or oversized numbers and unknown keys end the batch with a log entry;
            // monsters spawned before the error stay.
            Log.Error(error);
        }

        static int Offset() => SharedRandom.Range(-Scatter, Scatter);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (lbMonsterId.Text, lbCount.Text) = ("4006", "1");
        btnSpawn.Clicked += Spawn;
    }

    protected override void OnFrame() =>
        lbTotalMonster.Text = $"{DungeonLogicBehaviour.World.GetEntitiesByGroup(EntityGroup.GROUP_B, EntityType.Creature).Count}";
}
