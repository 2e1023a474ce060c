/*
 * Shows one level's number, colour and lock for a chosen difficulty, and keeps the reasons for the
 * lock. The popup reads those reasons to pick the highest open level and to explain a click on a
 * locked one. Level must be set before Show, which looks up the level's config with it.
 */
namespace Vitrail.Modes;

/// <summary>The row of one level. It needs the level before it and a node of the adventure.</summary>
public sealed class NewBossModeLevelSelectView : Component
{
    /// <summary>By difficulty.</summary>
    private static readonly Color[] HighlightColors =
    [
        Color.Parse("cdb76c"),
        Color.Parse("d47d19"),
        Color.Parse("d42719"),
        Color.Parse("1993d4"),
    ];

    [Child]
    private readonly Label lblLevel;

    [Child]
    private readonly Shape spHighlight;

    [Child]
    private readonly SceneObject lockContainer;

    [Child]
    private readonly Label lblUnlockAtLevel;

    public int Level { get; set; }
    public bool LockByProgress { get; private set; }
    public bool LockByAdventure { get; private set; }
    public bool LockStatus { get; private set; }
    public DungeonId DungeonIdUnlock { get; private set; }

    public void Show(Difficulty difficulty, MainCharacterData hero, NewBossModeConfig config)
    {
        // A new season has no records, so this one level must open without any. Level 1 of another
        // difficulty does need a record.
        var isFirst = Level == 1 && difficulty == Difficulty.Normal;
        DungeonIdUnlock = new(config.GetLevelInfo(Level, difficulty).unlockAt);
        // The record's existence opens the level, whether or not it is cleared.
        LockByProgress = !isFirst && hero.newBossModeData.GetProgress(Level, difficulty) == null;
        LockByAdventure = NewBossModeUtils.IsNodeLocked(hero, DungeonIdUnlock);
        // Also what the popup goes by when it looks for the highest open level.
        lockContainer.Active = LockStatus = !isFirst && (LockByProgress || LockByAdventure);
        lblUnlockAtLevel.Text = LockByAdventure ? WorldMapUtils.GetShortName(DungeonIdUnlock) : "";
        lblLevel.Text = $"{LocalizationText.LEVEL} {Level}";
        lblLevel.Color = LockStatus ? Look.Pale : Look.Cream;
        // The difficulty is the index into the four colours, so a new one with value 4 would throw
        // here until it gets a colour.
        spHighlight.Form = new GlassForm(HighlightColors[(int)difficulty], 8);
    }

    public void Highlight(bool isSelected) => spHighlight.Owner.Active = isSelected;
}
