namespace Vitrail.Game.Tests;

public sealed class BattleMusicTests : OutcomeRun
{
    private static SoundSource? HeardTrack => Sounds.Playing.SingleOrDefault(source => source is { Loop: true, Volume: > 0 });

    [Fact]
    public void After_a_retry_the_music_returns_where_it_was_last_heard()
    {
        Battle.Enter(LaterNode, CreateHeroWithoutAmulet());
        Battle.Step(120);
        Battle.Kill(Battle.Hero);
        var place = 0.0;
        Battle.StepUntil(() =>
        {
            place = HeardTrack?.Position ?? place;
            return HeardTrack == null;
        });
        var popup = AwaitPopup<DungeonLosePopup>();
        Battle.Step(120);

        Press(popup, "btn_retry");
        Battle.StepUntil(() => HeardTrack != null);

        Assert.Equal("Ember", HeardTrack!.Clip!.Name);
        Assert.Equal(place, HeardTrack.Position, 0.2);
    }

    [Theory]
    [InlineData("100_1_Normal", "Battle")]
    [InlineData("100_6_Normal", "Leviathan")]
    public void The_only_track_of_a_boss_trial_begins_at_its_opening_at_each_try(string node, string track)
    {
        for (var i = 0; i < 2; i++)
        {
            var hasAppeared = false;
            var begun = new HashSet<SoundSource>();
            Battle.Enter(new(node), from: EnterDungeonFrom.BossMode);
            Battle.Get<PlayBossAppearEffectSignal>().AddListener(_ => hasAppeared = true);
            Battle.StepUntil(() =>
            {
                begun.UnionWith(Sounds.Playing.Where(source => source.Loop));
                return hasAppeared;
            });
            Battle.Step(60);
            Assert.Equal([HeardTrack!], begun);
            Assert.Equal(track, HeardTrack!.Clip!.Name);
            Assert.Equal(1, HeardTrack.Position, 0.1);
        }
    }

    [Fact]
    public void The_jingle_of_a_victory_follows_the_silenced_music_at_once()
    {
        Battle.Enter(LaterNode);
        FightUntil(() => Battle.Result == DungeonResult.Completed);
        Battle.StepUntil(() => Sounds.Playing.Any(source => source.Clip!.Name == "DungeonWin"));
        Assert.Null(HeardTrack);
    }

    [Theory]
    [InlineData("4_2_Normal")]
    [InlineData("1000_101_Normal")]
    public void What_flies_is_silent_in_a_pause_and_heard_again_after_it(string battle)
    {
        Battle.Enter(new(battle));
        SoundManager.instance.PlaySfx("Audio/Battle/Travel", 1, loop: true);
        Assert.True(IsFlightHeard());

        var pause = Pause();
        Battle.Step();
        Assert.False(IsFlightHeard());

        Press(pause, "btn_continue");
        Battle.Step();
        Assert.True(IsFlightHeard());

        static bool IsFlightHeard() => Sounds.Playing.Any(source => source.Clip!.Name == "Travel" && !source.IsMuted);
    }
}
