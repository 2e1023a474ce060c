using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>The player asks something of the server, and is at the title or plays another hero when the reply comes.</summary>
internal sealed class EarlyLeave(RandomPlayer player, WayHome wayHome, System.Random random, Action<int> step)
{
    public const string ToTitle = "(to the title)";

    private const double SecondsUntilTitle = 2;

    /// <summary>The screen is free again only after the time-out.</summary>
    private const double SecondsUntilOtherHero = 2 * WaitResponseManager.TIMEOUT;
    private const int FramesAtTitle = 90,
        FramesOfOtherHero = 300,
        MaxFramesUntilScreen = 900;

    /// <param name="question">A control that asks the server.</param>
    /// <returns>The fault, if there is one.</returns>
    public string? After(SceneObject question)
    {
        var claimant = GameSession.Hero!;
        var other = random.Next(2) == 0 ? GameSession.Get<UserData>().mainCharacterDatas.Find(hero => hero != claimant) : null;
        var server = LocalFunctions.Current;
        foreach (var function in server.FunctionNames)
            server.Faults.Delay(function, other == null ? SecondsUntilTitle : SecondsUntilOtherHero);
        player.Press(question);
        server.Faults.Clear();
        if (!RandomPlayer.IsWaiting)
            return null;
        if (other != null)
            return PlayMeanwhile(other, claimant);
        player.Note(ToTitle);
        Scenes.Load(nameof(SceneName.Title)).Done();
        step(FramesAtTitle);
        return null;
    }

    /// <summary>Plays another hero until the reply has come. Returns a fault if that hero received the rewards.</summary>
    private string? PlayMeanwhile(MainCharacterData hero, MainCharacterData claimant)
    {
        if (!wayHome.ReturnToLobby() || !Play(hero))
            return null;
        var tables = GameSession.Get<ConfigManager>();
        var before = new Holdings(hero, tables);
        step(FramesOfOtherHero);
        var gains = new Holdings(hero, tables).ChangesSince(before).Where(gain => gain.Amount > 0 && !Holdings.GrowsByItself(gain.Icon));
        var fault = gains.Select(gain => $"{gain.Amount} {gain.Icon} came in for a hero who has not claimed them").FirstOrDefault();
        Play(claimant);
        return fault;
    }

    private bool Play(MainCharacterData hero)
    {
        player.Note($"(hero {hero.groupId})");
        GameSession.Get<LoadCharacterSelectionSceneSignal>().Dispatch();
        if (!WaitFor<CharacterSelectionPopup>())
            return false;
        GameSession.Get<PlayGameWithCharacterSignal>().Dispatch(hero.groupId.ToCharacter());
        return WaitFor<MainScenePopup>();
    }

    private bool WaitFor<T>()
        where T : AbsPopup
    {
        for (var left = MaxFramesUntilScreen; left > 0 && !IsShown(); left--)
            step(1);
        return IsShown();

        static bool IsShown() => Scenes.FindFirst<T>() != null && !GameSession.Get<SceneLoader>().IsLoading;
    }
}
