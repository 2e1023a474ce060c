namespace Vitrail.Lobby;

/// <summary>Puts its object where it suits the hero that is shown.</summary>
public sealed class OffsetBasedOnCharacter : Component
{
    public List<CharacterOffset> characterOffsets = [];

    public void SetPosition(int groupId)
    {
        DLog.Log($"Offset Group Id {groupId}");
        if (characterOffsets.Find(each => each.character.ToInt() == groupId) is { } found)
            Transform.LocalPosition = found.offset;
    }

    public sealed record CharacterOffset(Character character, Vector3 offset);
}
