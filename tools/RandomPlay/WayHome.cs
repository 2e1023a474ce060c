namespace Vitrail.RandomPlay;

/// <summary>Leaves whatever is open, as a player does.</summary>
/// <param name="step">Lets frames pass.</param>
internal sealed class WayHome(RandomPlayer player, Action<int> step)
{
    private const int MaxPresses = 100,
        FramesBetweenPresses = 20;

    private static readonly string[] Closing = ["btn_close", "btnClose", "btn_back", "btn_exit", "btnClaim", "btn_Claim"];

    public static bool IsLobbyInFront => Scenes.FindFirst<MainScenePopup>() is { } lobby && PopupNotifyManager.IsInFront(lobby);

    /// <summary>From every screen between battles the player gets to his equipment and to the settings. Returns the fault, if there is one.</summary>
    public string? Go()
    {
        var from = GameSession.ScreenName;
        foreach (
            var (button, target) in ((string, Type)[])[("btnEquipment", typeof(InventoryPopup)), ("btn_setting", typeof(SettingPopup))]
        )
        {
            for (var press = 0; !GameSession.OpenPopups.Any(popup => popup.GetType() == target); press++)
            {
                if (!GameSession.IsInLobby)
                    return null;
                if (press == MaxPresses)
                    return $"From \"{from}\" no way leads to {target.Name}, but to \"{GameSession.ScreenName}\"";
                // Some windows have only a button to close them, and others only the back key.
                player.Press(FindButton(button) ?? (press % 2 == 0 ? null : FindButton(Closing)));
                step(FramesBetweenPresses);
            }
        }
        return null;
    }

    /// <summary>Closes what lies over a screen of the lobby. Returns whether it is in front.</summary>
    public bool ReturnTo(AbsPopup? screen)
    {
        for (
            var press = 0;
            press < MaxPresses && GameSession.IsInLobby && !PopupNotifyManager.IsInFront(screen) && !IsLobbyInFront;
            press++
        )
        {
            player.Press(press % 2 == 0 ? FindButton(Closing) : null);
            step(FramesBetweenPresses);
        }
        return GameSession.IsInLobby && PopupNotifyManager.IsInFront(screen);
    }

    public bool ReturnToLobby()
    {
        ReturnTo(null);
        return IsLobbyInFront;
    }

    private static SceneObject? FindButton(params string[] names) =>
        Scenes
            .FindAll<Button>()
            .Select(each => each.Owner)
            .FirstOrDefault(each => names.Contains(each.Name) && RandomPlayer.IsReachable(each));
}
