namespace Vitrail.Foundation;

/// <summary>Shows a hero's face.</summary>
public sealed class AvatarContainer : Component
{
    [Child] private readonly Sprite sp_avatar = null!;

    public void UpdateAvatar(int groupId) => Utils.SetAvatarCharacter(sp_avatar, groupId);

    /// <summary>The same in a round frame.</summary>
    public void SetAvatarCircle(int groupId) => sp_avatar.Show(AtlasNames.ICON_ATLAS, $"unlock_{groupId.ToCharacter()}".ToLowerInvariant());
}
