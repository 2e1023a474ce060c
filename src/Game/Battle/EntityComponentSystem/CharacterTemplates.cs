namespace Vitrail.Battle;

/// <summary>Gives figures what a character needs in a battle: where it touches the map, where it is hit, and a shadow.</summary>
public static class CharacterTemplates
{
    private const string Folder = "Characters/Group_";

    /// <summary>The character of a path such as "Characters/Group_1/1/1_1"; null if no figure has its id.</summary>
    public static SceneObject? Build(string path)
    {
        if (!path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase))
            return null;
        var id = path[(path.LastIndexOf('/') + 1)..];
        if (Figures.PathOf(id) is not { } figure || Figures.Build(figure) is not { } character)
            return null;
        character.Name = id;
        var drawing = character.GetInChildren<Figure>(includeInactive: true)!;
        var size = drawing.Body;
        var collider = character.Add(new BoxCollider { Center = new(0, size.Y / 2), Size = new(size.X, size.Y, 1) });
        character.Add(ColliderConfigData.Around(size, collider));
        character.Add(
            new WeightColliders
            {
                colliders = [.. drawing.HitBoxes.Select(box => AddHitBox(character, box)), new() { collider = collider }],
            }
        );
        character.Add(new EntityReference());
        character.Add(new ShadowOnGround());
        return character;
    }

    private static WeightCollider AddHitBox(SceneObject character, HitBoxData box)
    {
        var joint = character.FindDeepChild(box.On)!;
        joint.Layer = EntityLayerName.CreatureEntity.ToLayerIndex();
        return new()
        {
            weight = box.Weight,
            collider = joint.Add(new BoxCollider { Center = box.At, Size = new(box.Size.X, box.Size.Y, 1) }),
        };
    }
}
