using Vitrail.Tables;

namespace Vitrail.Playtest;

/// <param name="Chapters">The career ends after this chapter, counted through all difficulties.</param>
/// <param name="Losses">The hero is struck down until he has lost each node so often.</param>
/// <param name="KeptFolder">Holds the save between runs; null for a career that is thrown away.</param>
internal sealed record CareerOptions(int Chapters, Character Hero, BotKind Bot, int Losses, int Seed, string? KeptFolder, bool IsTraced)
{
    public const string Argument = "career";

    public static CareerOptions Read(string[] args)
    {
        var values = NamedValues.Read(
            args,
            new()
            {
                ["chapters"] = $"{ProgressionCurve.ChaptersInDifficulty}",
                ["hero"] = "1",
                ["bot"] = "careful",
                ["losses"] = "0",
                ["seed"] = "1",
                ["keep"] = "",
                ["trace"] = "no",
            }
        );
        var group = int.Parse(values["hero"]);
        if (!Array.Exists(HeroTables.All, hero => hero.Group == group))
            throw new FormatException($"There is no hero {group}.");
        return new(
            Math.Min(int.Parse(values["chapters"]), ProgressionCurve.LastBattle / ProgressionCurve.BattlesInChapter),
            group.ToCharacter(),
            PlaytestOptions.ReadBot(values["bot"]),
            int.Parse(values["losses"]),
            int.Parse(values["seed"]),
            values["keep"] == "" ? null : values["keep"],
            values["trace"] == "yes"
        );
    }
}
