namespace Vitrail.Battle;

/// <summary>The map of the practice room, standing in the scene.</summary>
public sealed record PracticeYard(MapColliderBoundariesConfig Map, SceneObject Camera)
{
    public static PracticeYard Open()
    {
        Make("Terrain");
        return new(Make("TerrainCollider").Get<MapColliderBoundariesConfig>()!, Make("Camera"));

        static SceneObject Make(string part) => Templates.Instantiate(Templates.Find($"Maps/Map0/{part}/PracticeYard")!);
    }
}
