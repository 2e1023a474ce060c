namespace Vitrail.Battle;

/// <summary>How hard a body is to move; modifiers lighter than their target have no effect.</summary>
public enum WeightLevel
{
    Light = 100,
    Light_2 = 120,
    Light_3 = 130,
    Light_5 = 150,
    Medium = 200,
    Medium_2 = 220,
    Medium_3 = 230,
    Medium_5 = 250,
    Heavy = 300,
    Super = 400,
    Ultimate = 500,
}
