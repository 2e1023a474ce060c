namespace Vitrail.Configuration;

/// <summary>Runes that fall from the defeated.</summary>
public sealed class RuneConfig : Config
{
    public Dictionary<string, DropRule> dropRule = [];

    public void OnMapValue(string text) { }

    public DropRule? FindDropRule(GameMode mode, Unit unit) =>
        dropRule.Values.FirstOrDefault(rule => rule.ShowGameMode() == mode && rule.ShowUnit() == unit);

    public enum GameMode
    {
        Undefined = 0,
        Adventure = 1,
    }

    /// <summary>The span in which drops are counted.</summary>
    public enum Unit
    {
        Undefined = 0,
        Dungeon = 1,
    }

    public sealed class DropRule
    {
        public string gameMode = "Adventure";
        public string unit = "Dungeon";

        /// <summary>For each defeated monster, 0 to 1.</summary>
        public double dropRate;

        /// <summary>The variant of the rune.</summary>
        public int dropId;
        public int dropMaxPerUnit;

        public GameMode ShowGameMode() => gameMode.Parse<GameMode>();

        public Unit ShowUnit() => unit.Parse<Unit>();
    }
}
