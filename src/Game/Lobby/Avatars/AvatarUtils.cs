/*
 * Offers the icon-atlas portrait of a group as a static extension member of Utils.
 */
namespace Vitrail.Lobby;

public static class AvatarUtils
{
    extension(Utils)
    {
        public static void SetAvatarCharacter(Sprite sprite, int groupId) => sprite.Show(AtlasNames.ICON_ATLAS, $"avatar_{groupId}");
    }
}
