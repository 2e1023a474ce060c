namespace Vitrail.Playtest;

/// <param name="Chapters">The career ends after this chapter, 1 to 8.</param>
/// <param name="KeptFolder">Holds the save between runs; null for a career that is thrown away.</param>
internal sealed record CareerOptions(int Chapters, int Seed, string? KeptFolder, bool IsTraced)
{
    public const string Argument = "career";

    public static CareerOptions Read(string[] args)
    {
        var values = NamedValues.Read(
            args,
            new()
            {
                ["chapters"] = $"{Tables.ProgressionCurve.ChaptersInDifficulty}",
                ["seed"] = "1",
                ["keep"] = "",
                ["trace"] = "no",
            }
        );
        var chapters = Math.Min(int.Parse(values["chapters"]), Tables.ProgressionCurve.ChaptersInDifficulty);
        return new(chapters, int.Parse(values["seed"]), values["keep"] == "" ? null : values["keep"], values["trace"] == "yes");
    }
}
