namespace Vitrail.Lobby;

/// <summary>A hero's face in a frame.</summary>
public sealed class AvatarContainer : Component
{
    [Child]
    private readonly Sprite sp_avatar;

    /// <summary>Dormant, for templates.</summary>
    public static SceneObject Build(string name, int size) =>
        Kit.FaceMedal(name, size).With(new AvatarContainer()).With(Kit.Icon("sp_avatar", "", size * 7 / 8));

    public void UpdateAvatar(int groupId) => Utils.SetAvatarCharacter(sp_avatar, groupId);

    /// <summary>The face as round frames show it.</summary>
    public void SetAvatarCircle(int groupId) => UserDataUtils.UpdateAvatar(sp_avatar, groupId);
}
