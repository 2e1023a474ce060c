namespace Vitrail.Lobby;

/// <summary>A button whose picture the view chooses.</summary>
public sealed class ButtonWithUISprite : Component
{
    [Child]
    public Sprite sp_button;
}

/// <summary>Marks a price button that none of the price views drives.</summary>
public sealed class ButtonWithPriceNoDefine : Component;
