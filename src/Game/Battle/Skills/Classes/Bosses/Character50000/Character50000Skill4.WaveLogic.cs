/*
 * Runs one wave of the skill on its own clock, planning rows of launch points and raising their
 * events when due. Update advances the clock, activates the wave, spawns a row after each interval
 * and then runs the launches that have come due. SpawnRow picks a row and its packs and passes
 * each point to Plan, which books a startup effect and a later projectile. Planning and running
 * must share the same clock, elapsed.
 */
namespace Vitrail.Battle;

public sealed partial class Character50000Skill4
{
    private sealed class WaveLogic : Loopable
    {
        private readonly Character50000Skill4 skill;
        private readonly Wave wave;
        private readonly Schedule launches = new();
        private float elapsed;
        private float intervalElapsed;
        private int rowCountSoFar;
        private bool isActivated;

        public WaveLogic(Character50000Skill4 skill, Wave wave)
        {
            (this.skill, this.wave) = (skill, wave);
            // At frame 0 the first row is planned during construction, but its events wait for the
            // first Update.
            if (wave.activeFrame == 0)
                Activate();
        }

        public bool IsFinished { get; private set; }

        private float StartupSeconds => skill.info.startupVfxPlayTimeOffset;

        public void Update(float dt)
        {
            elapsed += dt;
            // Activates early by the startup offset so that the first projectile falls on
            // activeFrame: for a frame at 2 s and an offset of 0.5 s, the row is planned at 1.5 s.
            if (!isActivated && elapsed < Seconds(wave.activeFrame) - StartupSeconds)
                return;
            if (!isActivated)
                Activate();
            intervalElapsed += dt;
            if (intervalElapsed >= Seconds(wave.interval))
            {
                intervalElapsed = 0;
                SpawnRow();
            }
            launches.RunDue(elapsed);
        }

        public void LateUpdate(float dt) { }

        /// <summary>
        /// Nothing else finishes the wave, so it keeps updating after its last row and launches
        /// already planned can still run.
        /// </summary>
        public void Interrupt() => IsFinished = true;

        /// <summary>
        /// Cycle wraps around the pool: with "2,3,1", index 4 gives entry 4 % 3 = 1, which is
        /// number 3 and so items[2].
        /// </summary>
        private static T Pick<T>(List<T> items, string pool, PickingMode mode, int index, string kind)
        {
            var numbers = pool.SplitToIntArray(',');
            var number = mode switch
            {
                PickingMode.Cycle => numbers[index % numbers.Length],
                PickingMode.Random => numbers[BattleUtils.RandomRangeInt(0, numbers.Length)],
                _ => throw new InvalidOperationException($"Cannot pick {kind} with mode of {mode}"),
            };
            return items[number - 1];
        }

        /// <summary>The packs from left to right, each with its place in the order of launches.</summary>
        private static IEnumerable<(int Turn, Pack Pack)> Arrange(List<Pack> packs, RisingMode mode) =>
            mode switch
            {
                RisingMode.LeftToRight => packs.Index(),
                RisingMode.RightToLeft => packs.Index().Reverse(),
                RisingMode.Random => Enumerable.Range(0, packs.Count).OrderBy(_ => BattleUtils.RandomRange(0f, 1f)).Zip(packs),
                _ => throw new InvalidOperationException($"Cannot handle rising mode of {mode}"),
            };

        private void Activate()
        {
            isActivated = true;
            SpawnRow();
        }

        private void SpawnRow()
        {
            if (rowCountSoFar >= wave.count)
                return;
            var row = Pick(skill.info.rows, wave.pool, wave.ShowPickingMode(), rowCountSoFar++, "row");
            var packs = Enumerable
                .Range(0, row.count)
                .Select(i => Pick(skill.info.packs, row.pool, row.ShowPickingMode(), i, "pack"))
                .ToList();
            var position = BattleUtils.DiscreteRandom(wave.pos, wave.amplitude, wave.density);
            position.X -= (packs.Sum(pack => pack.gap * (pack.count - 1)) + row.gap * (packs.Count - 1)) / 2;
            // RightToLeft reverses the layout too: of three packs, the last picked stands leftmost
            // with turn 2 and the first picked rightmost with turn 0.
            foreach (var (turn, pack) in Arrange(packs, row.ShowRisingMode()))
            {
                for (var i = 0; i < pack.count; i++, position.X += pack.gap)
                    Plan(elapsed + turn * Seconds(row.risingInterval), position);
                position.X += row.gap;
            }
        }

        /// <summary>
        /// Both events are looked up when the launch runs, not when it is planned.
        /// </summary>
        private void Plan(float startupAt, Vector2 position)
        {
            launches.Add(startupAt, () => skill.TriggerAt(skill.startupVfxEvent, position));
            launches.Add(startupAt + StartupSeconds, () => skill.TriggerAt(skill.ProjectileEvent, position));
        }
    }
}
