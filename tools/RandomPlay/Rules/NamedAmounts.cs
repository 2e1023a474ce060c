namespace Vitrail.RandomPlay;

/// <summary>What a reward window shows has come in, and between battles nothing comes or goes without a screen that names it.</summary>
internal sealed class NamedAmounts : Rule
{
    /// <summary>A window may wait for others, and a reply for a while.</summary>
    private const int MaxPressesUntilNamed = 40;

    private const int MaxPages = 8;

    private readonly Queue<Page> pages = [];
    private readonly List<Gain> gains = [];
    private readonly HashSet<AbsPopup> readWindows = [];

    /// <summary>By hero. It outlasts a restart, which must not cost anything.</summary>
    private readonly Dictionary<int, Moment> latest = [];

    /// <summary>What came in just before a game was loaded is unknown, and its windows are still to come.</summary>
    private int pressesToIgnore;

    /// <summary>What has come in may still be shown after a restart, but need not.</summary>
    public override void Forget()
    {
        pages.Clear();
        gains.ForEach(gain => gain.IsNamed = true);
        readWindows.Clear();
    }

    public override void BeforePress(Moment now, SceneObject? control)
    {
        if (control != null)
            Read(ScreenReader.ScreenOf(control));
        else
            ReadPopups();
    }

    public override IEnumerable<string> AfterPress(Moment now) => Compare(now);

    public override IEnumerable<string> AfterFrames(Moment now)
    {
        var faults = Compare(now).ToList();
        pressesToIgnore--;
        foreach (var popup in Scenes.FindAll<AbsPopup>().Where(popup => popup.IsActive))
        {
            Read(popup.Owner);
            if (popup is not (RewardPopup or AllRewardPopup or InstantClearDungeonPopup) || !readWindows.Add(popup))
                continue;
            popup.AddListenHidePopup(() => readWindows.Remove(popup));
            var rewards = popup.Owner.GetInChildren<DungeonWinRewardContainer>()?.Owner ?? popup.Owner;
            var missing = ScreenReader.ThingsIn(rewards).Select(thing => Take(thing, now)).OfType<string>().ToList();
            if (!ShowsEarlierPayment(popup))
                faults.AddRange(missing);
        }
        foreach (var gain in gains)
            gain.IsNamed |= IsNamed(gain.Icon, gain.Amount);
        if (SettledRewards.AreWaiting(now.Hero) || now.IsInBattle)
            return faults;
        // What another hero was paid is named once he is played again.
        faults.AddRange(
            from gain in gains
            where gain.HeroId == now.Hero.createId && ++gain.Age > MaxPressesUntilNamed && !gain.IsNamed && gain.Left > 0
            select $"{gain.Amount} {gain.Icon} came in, and no screen has named {gain.Left} of them\nafter {gain.Cause}"
        );
        gains.RemoveAll(gain => gain.Age > MaxPressesUntilNamed);
        return faults;
    }

    private IEnumerable<string> Compare(Moment now)
    {
        var before = latest.GetValueOrDefault(now.Hero.createId);
        latest[now.Hero.createId] = now;
        if (before == null || !now.Follows(before))
        {
            // They were another game's, or an earlier save has replaced them.
            gains.RemoveAll(gain => gain.HeroId == now.Hero.createId);
            pressesToIgnore = MaxPressesUntilNamed;
            yield break;
        }
        // The gifts of a new level add up with what has brought it, and a window over the title is not read.
        var isSaidElsewhere =
            before.IsInBattle
            || now.IsInBattle
            || now.Level > before.Level
            || HasSoldAll(now)
            || now.IsArranged
            || now.History.Contains(EarlyLeave.ToTitle);
        foreach (var (icon, change) in now.Owned.ChangesSince(before.Owned))
        {
            var isNamed = isSaidElsewhere || Holdings.GrowsByItself(icon);
            if (change > 0)
                gains.Add(new(now.Hero.createId, icon, change, string.Join(", ", now.History)) { IsNamed = isNamed });
            else if (!isNamed && !IsNamed(icon, -change))
                yield return $"{-change} {icon} left, and no screen had said so";
        }
    }

    /// <summary>The sale of many pieces shows their prices only, not the materials and the bonus that come with them.</summary>
    private static bool HasSoldAll(Moment now) =>
        now
            .History.Where(step => !step.StartsWith('('))
            .TakeLast(2)
            .SequenceEqual(["SelectAllEquipmentPopup.btn_Confirm", "ConfirmPopup.btn_right"]);

    /// <summary>What a reward window shows must have come in. One that closed at once was not read, so it may have left a named gain.</summary>
    private string? Take((string Icon, long Amount) shown, Moment now)
    {
        var missing = shown.Amount;
        foreach (var gain in gains.Where(gain => gain.HeroId == now.Hero.createId && gain.Icon == shown.Icon).OrderBy(gain => gain.IsNamed))
        {
            var part = Math.Min(missing, gain.Left);
            gain.Left -= part;
            missing -= part;
        }
        return missing == 0 || pressesToIgnore > 0
            ? null
            : $"A window shows {shown.Amount} {shown.Icon}, but {missing} of them have not come in; he has {now.Owned[shown.Icon]}";
    }

    /// <summary>What a day's end has paid waits in the save until its hero is seen in the lobby, however long that takes.</summary>
    private static bool ShowsEarlierPayment(AbsPopup popup) =>
        popup.Owner.GetAllInChildren<Label>().Any(label => label.Text == LocalizationText.GetString("SETTLED_REWARDS"));

    private bool IsNamed(string icon, long amount) =>
        Holdings.IsCurrency(icon) ? pages.Any(page => page.Numbers.Contains(amount)) : pages.Any(page => page.Icons.Contains(icon));

    private void ReadPopups()
    {
        foreach (var popup in Scenes.FindAll<AbsPopup>().Where(popup => popup.IsActive))
            Read(popup.Owner);
    }

    private void Read(SceneObject screen)
    {
        pages.Enqueue(new([.. ScreenReader.NumbersIn(screen)], [.. ScreenReader.IconsIn(screen)]));
        while (pages.Count > MaxPages)
            pages.Dequeue();
    }

    private sealed record Page(HashSet<long> Numbers, HashSet<string> Icons);

    private sealed record Gain(int HeroId, string Icon, long Amount, string Cause)
    {
        public long Left { get; set; } = Amount;
        public int Age { get; set; }
        public bool IsNamed { get; set; }
    }
}
