/*
 * Keeps a table of candidate pieces for each hero and draws sets from it. GenerateRawData expands
 * editor lines into candidates with computed stats, Init and SetContainer put in ready tables, and
 * GenerateJson writes one out. Mix draws whole sets through DrawSet and DrawPiece until one suits
 * the power. Before that, the hero's table needs a list for every slot, even if it is empty,
 * because DrawSet looks each one up by name.
 */
using Table = System.Collections.Generic.Dictionary<string, System.Collections.Generic.List<Vitrail.Modes.RunTimeData>>;

namespace Vitrail.Modes;

/// <summary>Draws a set of equipment for a target power from each hero's table of candidates. Duels don't use it.</summary>
public sealed class GenerateEquipmentLogic
{
    /// <summary>
    /// Limits the random tries for one piece, so that a slot no candidate fits is given up instead
    /// of searched forever.
    /// </summary>
    private const int ArmorTries = 50,
        WeaponTries = 1000;

    private const float RateStep = 0.05f,
        MaxRate = 0.5f;

    private static readonly Character[] Heroes = [Character.Davoziv, Character.Zoriv, Character.Morvak, Character.Durud, Character.Dazave];

    private static readonly EquipmentType[] ArmorSlots =
    [
        EquipmentType.Helmet,
        EquipmentType.ChestArmor,
        EquipmentType.Pant,
        EquipmentType.Ring,
        EquipmentType.Amulet,
    ];

    /// <summary>
    /// Each known hero has a table from the start, so a lookup that passes Known finds one.
    /// </summary>
    private readonly Dictionary<Character, Table> containers = Heroes.ToDictionary(hero => hero, _ => new Table());

    public static string PathOf(Character hero) => $"Config/Bot/{hero}_Data";

    /// <summary>A table that can't be read is logged; it and those after it stay empty.</summary>
    public void Init()
    {
        try
        {
            foreach (var hero in Heroes)
                SetContainer(
                    hero,
                    Resources.LoadTable<Table>(PathOf(hero)) ?? throw new InvalidDataException($"There is no {PathOf(hero)}")
                );
        }
        catch (Exception error)
        {
            DLog.LogError($"{error}");
        }
    }

    /// <summary>The candidates by the name of their slot.</summary>
    public Table GetContainer(Character hero) => containers[Known(hero)];

    public void SetContainer(Character hero, Table table) => containers[Known(hero)] = table;

    public string GenerateJson(Character hero) => Json.Write(GetContainer(hero));

    /// <summary>Adds candidates to a hero's table and returns how many.</summary>
    public int GenerateRawData(ConfigManager configManager, Character hero, IEnumerable<EditorData> lines)
    {
        var (table, count) = (GetContainer(hero), 0);
        foreach (var line in lines.Where(line => line.Choose))
        {
            // The query makes new objects whenever it is read. The list keeps the ones that
            // Execute fills in on the next line.
            var candidates = CandidatesOf(line).ToList();
            candidates.ForEach(candidate => candidate.Execute(configManager, hero));
            table.TryAdd($"{line.EquipmentType}", []);
            // Candidates are appended, so running the same line twice puts each piece in twice and
            // makes it twice as likely to be picked.
            table[$"{line.EquipmentType}"].AddRange(candidates);
            count += candidates.Count;
        }
        return count;
    }

    /// <summary>Draws until a set's strength is within the rate of the power, or the rate has grown beyond a half.</summary>
    /// <param name="maxFind">Draws before the rate is raised.</param>
    /// <param name="count">Draws left at the current rate.</param>
    public List<RunTimeData> Mix(
        float rawAtk,
        float rawDef,
        float rawHp,
        int maxFind,
        ref int count,
        ref float rate,
        Character hero,
        float power
    )
    {
        while (true)
        {
            // Strength is the square root of attack times the other stats, so the target for that
            // product is the power squared: 10000 for a power of 100.
            var set = DrawSet(GetContainer(hero), power * power);
            var strength = MathF.Sqrt(
                (rawAtk + set.Sum(piece => piece.Attack)) * (rawHp + rawDef + set.Sum(piece => piece.Hp + piece.Def))
            );
            // The draw that uses up the count goes to raising the rate, and its set is returned
            // only when the rate has passed MaxRate. This bounds the search even if no set ever
            // fits.
            if (--count < 1)
            {
                (rate, count) = (rate + RateStep, maxFind);
                if (rate > MaxRate)
                    return set;
            }
            else if (strength * (1 - rate) < power && power < strength * (1 + rate))
            {
                return set;
            }
        }
    }

    private static Character Known(Character hero) =>
        Heroes.Contains(hero) ? hero : throw new NotSupportedException($"Not found dictionary by key {hero}");

    /// <summary>
    /// One rarity, levels 0 to 10 and two chosen visual ids give 1 x 11 x 2 = 22 candidates. Zip
    /// stops at the shorter list, so an id without a flag is left out. Reversed bounds give no
    /// candidates.
    /// </summary>
    private static IEnumerable<RunTimeData> CandidatesOf(EditorData line) =>
        from rarity in Enum.GetValues<Rarity>()
        where line.RarityFrom <= rarity && rarity <= line.RarityTo
        from level in Enumerable.Range((int)line.EnhanceFrom, Math.Max(0, (int)line.EnhanceTo - (int)line.EnhanceFrom + 1))
        from visual in line.VisualIds.Zip(line.ChooseVisualIds)
        where visual.Second
        select new RunTimeData
        {
            EquipmentType = line.EquipmentType,
            Rarity = rarity,
            Enhance = level,
            VisualId = visual.First,
        };

    /// <summary>
    /// The weapon comes first because its attack is a factor: with a target of 10000, an attack of
    /// 100 leaves 100 for health and defence together, and a helmet of 30 then leaves 70. A slot
    /// for which nothing fits is skipped and leaves the target as it was.
    /// </summary>
    private static List<RunTimeData> DrawSet(Table table, float target)
    {
        List<RunTimeData> set = [];
        // The other slots are shuffled, since each takes its share of what the earlier ones left.
        foreach (var slot in ArmorSlots.OrderBy(_ => SharedRandom.Range(0f, 1f)).Prepend(EquipmentType.Weapon))
        {
            if (DrawPiece(table[$"{slot}"], slot, target) is not { } piece)
                continue;
            set.Add(piece);
            target = slot == EquipmentType.Weapon ? target / piece.Attack : target - StatOf(piece);
        }
        return set;
    }

    private static RunTimeData? DrawPiece(List<RunTimeData> candidates, EquipmentType slot, float target)
    {
        for (var tries = slot == EquipmentType.Weapon ? WeaponTries : ArmorTries; tries > 0 && candidates.Count > 0; tries--)
        {
            var (ratio, tolerance) = GenerateEquipmentConfig.Instance.Draw(slot);
            var piece = candidates[SharedRandom.Range(0, candidates.Count)];
            var aim = target * ratio / 100;
            // A tolerance above 1 makes the lower bound negative, so that only the upper one
            // limits a piece.
            if (MathF.Truncate(aim - aim * tolerance) <= StatOf(piece) && StatOf(piece) <= MathF.Truncate(aim + aim * tolerance))
                return piece;
        }
        return null;
    }

    /// <summary>
    /// Execute fills one of the three stats and sets the others to 0, so the sum is the main stat.
    /// </summary>
    private static float StatOf(RunTimeData piece) => piece.Attack + piece.Def + piece.Hp;
}
