/*
 * Turns the command line into the full list of trials. Read takes the nodes from the first
 * argument and the rest as name=value pairs over the defaults, then combines every node with its
 * traits, bots, heroes, styles and seeds. The small readers each expand one kind of text into a
 * sequence. Bad input surfaces as a FormatException or ArgumentException, for which Program prints
 * the usage.
 */
using System.Globalization;

namespace Vitrail.Playtest;

internal sealed record PlaytestOptions(List<Trial> Trials, int Processes)
{
    public const string Usage = """
        Lets the bot play battles without a window, with a hero at each node's recommended power.

          NODES [heroes=1] [styles=1-3] [pair=no] [seeds=1] [bots=careful] [power=1] [rival=1] [waves=yes] [traits=none]
                [processes=CORES] [trace=no]

        NODES is a list like 4_1-5,4_6_Hard,100_1; tower_1-3 climbs whole floors of the tower;
        skills casts every skill of every creature once, and skills_1100 those of one group;
        promises measures what the numbers in the texts of skills and bonuses promise, and promises_3 for one hero.
        Heroes, weapon styles and seeds are lists like 1-3,5. The styles are 1 curved, 2 straight and 3 great. The hero wears that
        weapon alone, or with pair=yes also one of the next style, which he switches to.
        Bots are a list of careful, casual (dodges half of the time) and careless, and of those who fight a boss or a duellist by one
        habit: mashing, holding, hopping, dashing, backstabbing, alternating, rushing and drumming (a rhythm that the seed draws), or
        blind for these eight; tapping knows only the attack button, and sweeping strikes to both sides in turn at any foe.
        With waves=no the hero meets a node's boss at once and unhurt.
        The bosses of the trial (100_1-9) take traits like Poison,Dark or all.
        99_1 is a duel with an opponent as the arena makes them, who has rival times the hero's power.
        With trace=yes every spawn, skill, hit on the hero and death is printed.
        The exit code is 1 if a battle was stuck or broken, or logged an error.

          career [chapters=8] [hero=1] [bot=careful] [losses=0] [seed=1] [keep=FOLDER] [trace=no]

        Plays a new save as a player who buys nothing, and prints a row for each chapter; each difficulty has eight.
        Heroes 2 to 5 begin their own way once the first hero has earned them. With losses every node is first lost so often.
        With keep the save stays in the folder, and the next run goes on from it. With trace=yes every battle is printed.
        The exit code is 1 after a dead end or a logged error.
        """;

    /// <summary>
    /// What the word "blind" stands for in the list of bots.
    /// </summary>
    private static readonly BotKind[] Blind =
    [
        BotKind.Mashing,
        BotKind.Holding,
        BotKind.Hopping,
        BotKind.Dashing,
        BotKind.Backstabbing,
        BotKind.Alternating,
        BotKind.Rushing,
        BotKind.Drumming,
    ];

    /// <summary>
    /// Also the list of permitted names: NamedValues refuses an option that has no entry here, so a
    /// new option needs a default.
    /// </summary>
    private static readonly Dictionary<string, string> Defaults = new()
    {
        ["heroes"] = "1",
        ["styles"] = "1-3",
        ["pair"] = "no",
        ["seeds"] = "1",
        ["bots"] = "careful",
        ["power"] = "1",
        ["rival"] = "1",
        ["waves"] = "yes",
        ["traits"] = "none",
        ["processes"] = $"{Environment.ProcessorCount}",
        ["trace"] = "no",
    };

    public static PlaytestOptions Read(string[] args)
    {
        if (args.Length == 0)
            throw new FormatException("The nodes are missing.");
        var values = NamedValues.Read(args[1..], Defaults);
        var (power, rival) = (ReadShare("power"), ReadShare("rival"));
        // A cross product in which the seed changes fastest. Two ordinary nodes with styles 1-3,
        // seeds 1-2 and one bot and hero make 2 × 3 × 2 = 12 trials. A reader that returned
        // nothing would drop the node altogether.
        var trials =
            from node in args[0].Split(',').SelectMany(ReadNodes)
            from trait in ReadTraits(values["traits"], node)
            from bot in values["bots"].Split(',').SelectMany(ReadBots)
            from hero in ReadNumbers(values["heroes"])
            from style in IsFought(node) ? ReadNumbers(values["styles"]) : [1]
            from seed in ReadNumbers(values["seeds"])
            select new Trial(
                node,
                hero,
                style,
                values["pair"] == "yes",
                bot,
                seed,
                power,
                rival,
                values["waves"] == "yes",
                values["trace"] == "yes",
                trait
            );
        // The query runs only here, while the list is filled, so mistakes in nodes and numbers
        // still throw inside Read. At least one process is used, even for 0.
        return new([.. trials], Math.Max(1, int.Parse(values["processes"])));

        // The invariant culture makes 1.5 mean the same on a machine that writes decimals with a
        // comma.
        double ReadShare(string name) => double.Parse(values[name], CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Upper and lower case don't matter here, unlike for difficulties and traits.
    /// </summary>
    public static BotKind ReadBot(string name) =>
        Enum.TryParse<BotKind>(name, ignoreCase: true, out var bot) ? bot : throw new FormatException($"There is no bot \"{name}\".");

    private static BotKind[] ReadBots(string name) => name == "blind" ? Blind : [ReadBot(name)];

    /// <summary>The sweeps over skills and promises bring their own heroes and weapons.</summary>
    private static bool IsFought(string node) => !node.StartsWith(SkillSweep.Prefix) && !node.StartsWith(PromiseRun.Prefix);

    /// <summary>
    /// Expands one entry of the node list. The special names are tested first, as they don't have
    /// the form of a dungeon's node. Commas have already split the list, so 4_1-2,5 is read as
    /// 4_1-2 and a lone 5, which is refused.
    /// </summary>
    private static IEnumerable<string> ReadNodes(string text)
    {
        if (text.StartsWith(SkillSweep.Name))
            return text == SkillSweep.Name ? SkillSweep.AllGroups : [text];
        if (text.StartsWith(PromiseRun.Name))
            return text == PromiseRun.Name ? PromiseRun.AllGroups : [text];
        if (text.StartsWith(FloorRun.Prefix))
            return ReadNumbers(text[FloorRun.Prefix.Length..]).Select(floor => FloorRun.Prefix + floor);

        var parts = text.Split('_');
        if (parts.Length is not (2 or 3))
            throw new FormatException($"\"{text}\" is not a node.");
        // 4_6_Hard names its difficulty; 4_6 is Normal.
        var difficulty = parts.Length == 3 ? Enum.Parse<Difficulty>(parts[2]) : Difficulty.Normal;
        return ReadNumbers(parts[1]).Select(node => new DungeonId(int.Parse(parts[0]), node, difficulty).StringValue);
    }

    /// <summary>
    /// Gives one null, not an empty sequence, where traits don't apply, so that the node still gets
    /// its trial.
    /// </summary>
    private static IEnumerable<Trait?> ReadTraits(string text, string node)
    {
        // Floors are sorted out before the text is read as a DungeonId.
        if (text == "none" || node.StartsWith(FloorRun.Prefix) || !new DungeonId(node).IsBossMode())
            return [null];
        return (text == "all" ? Enum.GetNames<Trait>() : text.Split(',')).Select(name => (Trait?)Enum.Parse<Trait>(name));
    }

    /// <summary>
    /// "1-3,5" gives 1, 2, 3, 5. A lone number is both ends of its range. A range like 5-3 has a
    /// negative count, for which Enumerable.Range throws an ArgumentException.
    /// </summary>
    private static IEnumerable<int> ReadNumbers(string text) =>
        from range in text.Split(',')
        let ends = Array.ConvertAll(range.Split('-'), int.Parse)
        from number in Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)
        select number;
}
