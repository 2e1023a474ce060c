namespace Vitrail.Lobby;

/// <summary>Asks the player a question.</summary>
public sealed class ShowConfirmPopupSignal : Signal<ShowConfirmPopupParameter>;

/// <summary>A question with two answers.</summary>
/// <param name="price">Shown beside the question; 0 for none.</param>
public sealed class ShowConfirmPopupParameter(
    string content,
    string lbRight,
    string lbLeft,
    Action? onClickRight,
    Action? onClickLeft = null,
    int price = 0,
    bool showTitle = false,
    string lbTitle = ""
) : AbsShowPopupParameter
{
    public string Content { get; set; } = content;
    public string LbRight { get; set; } = lbRight;
    public string LbLeft { get; set; } = lbLeft;
    public Action? OnClickRight { get; set; } = onClickRight;
    public Action? OnClickLeft { get; set; } = onClickLeft;
    public int price { get; } = price;
    public bool ShowTitle { get; set; } = showTitle;
    public string LbTitle { get; set; } = lbTitle;

    /// <summary>The right answer pays or ends something, so the focus starts on the left one.</summary>
    public bool StartsOnLeft { get; init; } = price > 0;

    /// <summary>What the price is paid in; without it no price is shown.</summary>
    public ResourcesType? source { get; private set; }

    /// <summary>Runs whichever way the question is closed.</summary>
    public Action? OnHidePopup { get; private set; }

    /// <summary>How the buttons look, when not as usual: the name of a button's picture.</summary>
    public string? SpriteNameRight { get; private set; }
    public string? SpriteNameLeft { get; private set; }

    /// <summary>Another template in place of the usual one.</summary>
    public string? Path { get; private set; }

    /// <summary>What other templates show besides.</summary>
    public object[]? Objects { get; private set; }

    public string? Lb1 { get; private set; }
    public string? Lb2 { get; private set; }

    /// <summary>Asks whether to quit the game.</summary>
    public static ShowConfirmPopupParameter Quit() =>
        new(
            LocalizationText.GetString("CLOSE_APP_CONFIRM_TEXT"),
            LocalizationText.GetString("BTN_OK"),
            LocalizationText.GetString("CANCEL"),
            Application.Quit
        )
        {
            // Escape leads back from screen to screen, and is soon pressed once too often.
            StartsOnLeft = true,
        };

    public void SetSource(ResourcesType resource) => source = resource;

    public void SetSpriteRight(string spriteName) => SpriteNameRight = spriteName;

    public void SetSpriteLeft(string spriteName) => SpriteNameLeft = spriteName;

    public void ForceSetPathPopup(string? path) => Path = path is "" or AssetPaths.CONFIRM_POPUP ? null : path;

    public void SetObjects(params object[] objects) => Objects = objects;

    public void SetLb1(string text) => Lb1 = text;

    public void SetLb2(string text) => Lb2 = text;

    public void ListenOnHideEvent(Action listener) => OnHidePopup += listener;

    public void UnListenOnHideEvent(Action listener) => OnHidePopup -= listener;
}

public sealed class ShowConfirmPopupCmd : AbsShowPopupCmd<ConfirmPopup, ShowConfirmPopupParameter>
{
    protected override string GetAssetPath() => parameter.Path ?? AssetPaths.CONFIRM_POPUP;

    protected override string GetInjectName() => parameter.Path ?? "";

    protected override CameraGroup GetCamera() => parameter.Path == null ? CameraGroup.UI_3 : CameraGroup.UI_2;
}
