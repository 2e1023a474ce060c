/*
 * Animates the hero's experience gain after a win or an instant clear. Prepare stores both levels
 * and draws the starting state, then Show runs the fill and calls back when it is over. Each frame
 * of the fill advances a fractional level and redraws the label, the bar and the percentage
 * through ShowLevel. The looping sound is tracked by a flag, so that it ends with the fill or with
 * the view, whichever comes first.
 */
namespace Vitrail.Battle;

/// <summary>The hero's experience bar, which fills from one level to another.</summary>
public sealed class DungeonWinExpProgress : View
{
    /// <summary>
    /// The speed is the same for each level whatever experience it takes: going from 4.5 to 7 lasts
    /// about 2.5 seconds.
    /// </summary>
    private const float SecondsPerLevel = 1;
    private const float SecondsAtEnd = 0.2f;

    [Child]
    private readonly AvatarContainer avatar;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly Label expPercent;

    [Child]
    private readonly ProgressBar expBar;

    /// <summary>Covers the part of the bar that the hero had before, so that the gain stands out.</summary>
    [Child]
    private readonly Shape baseBar;

    [Child]
    private readonly SceneObject wg_LvUp;

    private float levelBefore;
    private float levelAfter;
    private bool isSounding;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name)
    {
        var bar = Kit.Bar("expBar", height: 24, tone: Tone.Green, label: "expPercent").Stretch();
        bar.With(new SceneObject("baseBar", new Shape { Form = new BarForm(Look.Bright(Tone.Blue)) }).Fill());
        // Lifts the percentage above baseBar, which is added to the same bar after it.
        bar.FindChild("expPercent")!.Depth(1);
        var levelUp = Kit.Text("wg_LvUp", "LEVEL_UP", TextLook.Growth).FontSize(18).With(Pulse()).Hidden();
        var names = Kit.Row(Kit.Text("lb_name", TextLook.Strong).Grow(), levelUp, Kit.Text("lb_level", TextLook.Heading).With(Pulse()))
            .Gap(36)
            .Height(26);
        return Kit.Row(name, AvatarContainer.Build("avatar", 60), Kit.Column(names, bar).Gap(4).Grow()).With(new DungeonWinExpProgress());

        static TweenScale Pulse() =>
            new()
            {
                From = Vector3.One * 1.6f,
                Duration = 0.35f,
                Easing = Easing.EaseOutBack,
            };
    }

    /// <summary>Shows the level before. The fraction of a level is the progress towards the next.</summary>
    public void Prepare(float before, float after)
    {
        (levelBefore, levelAfter) = (before, after);
        lb_name.Text = Hero.displayName;
        avatar.UpdateAvatar(Hero.groupId);
        ShowLevel(before);
    }

    /// <summary>
    /// Needs Prepare first, as it compares the stored levels. Without a gain onFinish runs at once,
    /// inside this call; otherwise it runs after the fill and a short pause.
    /// </summary>
    public void Show(Action onFinish)
    {
        if (levelAfter <= levelBefore)
            onFinish();
        else
            Tasks.Run(Fill(onFinish), owner: this);
    }

    /// <summary>
    /// The sound loops, so it would play on if the view went away in the middle of the fill.
    /// </summary>
    protected override void OnDeactivated() => StopSound();

    private IEnumerator<Wait> Fill(Action onFinish)
    {
        isSounding = true;
        SoundManager.instance.PlaySfx(Sfx.DungeonWinExpProgress, loop: true);
        // The step is capped at levelAfter, so the loop ends exactly there. With 4.9 before and a
        // frame of 0.2 seconds, the level becomes 5.1, the whole number rises from 4 to 5 and the
        // level-up effect plays.
        for (var level = levelBefore; level < levelAfter; )
        {
            yield return Wait.Frame;
            var whole = Numbers.ToInt(level);
            level = MathF.Min(levelAfter, level + Clock.Delta / SecondsPerLevel);
            ShowLevel(level);
            if (Numbers.ToInt(level) > whole)
                PlayEffectLevelUp();
        }
        StopSound();
        yield return Wait.Seconds(SecondsAtEnd);
        onFinish();
    }

    private void ShowLevel(float level)
    {
        var whole = Numbers.ToInt(level);
        // At the maximum level there is no next level to progress towards, so the bar is full and
        // a text replaces the percentage.
        var isMax = ExpUtilities.IsMaxLevel(ConfigManager, Hero.CharacterId(), whole);
        lb_level.Text = $"{char.ToUpperInvariant(LocalizationText.LV[0])}{LocalizationText.LV[1..]} {whole}.";
        expBar.Value = isMax ? 1 : level - whole;
        // From 4.25, the cover fills 0.25 while level 4 is shown. At level 5 the difference is
        // -0.75, which becomes 0, so the whole bar then counts as gain.
        baseBar.Fill = MathF.Max(0, levelBefore - whole);
        expPercent.Text = isMax ? LocalizationText.LEVEL_MAX : (level - whole).ToPercent();
    }

    private void PlayEffectLevelUp()
    {
        wg_LvUp.Active = true;
        // Both pulses are restarted by hand, so that a second level gained in the same fill pulses
        // again.
        wg_LvUp.Get<TweenScale>()!.Restart();
        lb_level.Get<TweenScale>()!.Restart();
        EffectType.DungeonWinReward.PlayInPanel(avatar.Owner, depth: 1);
        SoundManager.instance.PlaySfx(Sfx.CharacterLevelUp);
    }

    private void StopSound()
    {
        // Called at the end of the fill and again on deactivation; the flag lets only the first
        // call stop the sound.
        if (isSounding)
            SoundManager.instance.StopSfx(Sfx.DungeonWinExpProgress);
        isSounding = false;
    }
}
