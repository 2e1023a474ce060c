namespace Vitrail.Battle;

/// <summary>Gives figures what a character needs in a battle: where it touches the map and where it is hit.</summary>
public static class CharacterTemplates
{
    private const string Folder = "Characters/Group_";

    /// <summary>The character of a path such as "Characters/Group_1/1/1_1"; nothing when no figure bears its id.</summary>
    public static SceneObject? Build(string path)
    {
        if (!path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase)) return null;
        var id = path[(path.LastIndexOf('/') + 1)..];
        if (Figures.PathOf(id) is not { } figure || Figures.Build(figure) is not { } character) return null;
        character.Name = id;
        var collider = character.Add(new BoxCollider { Center = new(0, 0.95f), Size = new(0.8f, 1.9f, 1) });
        character.Add(new ColliderConfigData { ownCollider = collider });
        character.Add(new WeightColliders { colliders = [new() { collider = collider }] });
        character.Add(new EntityReference());
        return character;
    }
}
