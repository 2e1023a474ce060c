namespace Vitrail.Lobby;

/// <summary>A speaker's portrait and name.</summary>
public sealed class GroupItemDiaLog : Component
{
    [Child]
    private readonly Sprite sprite;

    [Child]
    private readonly Label lbNameCharacter;

    /// <param name="place">The portrait's x and y, from the upper corner of the text's frame.</param>
    public void Show(DialogPopupInfo line, int width, List<int> place)
    {
        lbNameCharacter.TextKey = line.CharacterName;
        sprite.Show(AtlasNames.ICON_ATLAS, line.IconName);
        sprite.UseNaturalSize();
        sprite.SetSize(width, width * sprite.Height / sprite.Width);
        sprite.Owner.Parent!.At(place[0], place[1]);
        // A speaker in the right corner looks towards the text.
        sprite.Transform.LocalScale = new(place[0] < 0 ? -1 : 1, 1, 1);
    }
}
