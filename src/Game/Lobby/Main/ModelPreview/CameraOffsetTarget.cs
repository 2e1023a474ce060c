namespace Vitrail.Lobby;

/// <summary>The lobby camera's framing of this object for each screen.</summary>
public sealed class CameraOffsetTarget : Component
{
    private const float Beside = 1.2f,
        InTheMiddle = 0.1f;

    public UIContext context;
    public Data mainSceneOffset = new(),
        inventoryOffset = new(),
        characterSelectionOffset = new(),
        petOffset = new(),
        costumeOffset = new();

    /// <summary>The framing of the screen that is open.</summary>
    public Data Offset { get; private set; } = new();

    public void OnShow(UIContext shown)
    {
        context = shown;
        Offset = shown switch
        {
            UIContext.Inventory => inventoryOffset,
            UIContext.PetPopup => petOffset,
            UIContext.CharacterSelection => characterSelectionOffset,
            UIContext.CostumePopup => costumeOffset,
            _ => mainSceneOffset,
        };
    }

    /// <summary>The hero stands in the middle while one is chosen, and beside the buttons otherwise.</summary>
    public void CopyOffsetCharacterSelect() => MoveMainScene(InTheMiddle);

    public void ResetOffsetCharacterSelect() => MoveMainScene(Beside);

    protected override void OnCreated() => Offset = mainSceneOffset;

    private void MoveMainScene(float x)
    {
        mainSceneOffset.minimum.X = x;
        mainSceneOffset.maximum.X = x;
    }

    /// <summary>From the model to the middle of the view, at the nearest and at the farthest.</summary>
    [Owned]
    public sealed class Data
    {
        public Vector2 maximum,
            minimum;
    }
}
