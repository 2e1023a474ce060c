/*
 * Shows a hero's portrait by group id: group 3 gives avatar_3.
 */
namespace Vitrail.Foundation;

public static partial class Utils
{
    public static void SetAvatarCharacter(Sprite sprite, int groupId) => sprite.Show(AtlasNames.ICON_ATLAS, $"avatar_{groupId}");
}
