namespace Vitrail.Progress;

/// <summary>The arguments of one metric update.</summary>
public sealed class AchievementTest : Component
{
    public EntryContextView? entryContextView;
    public int metricId;
    public int value;
    public string cookies = "";
}
