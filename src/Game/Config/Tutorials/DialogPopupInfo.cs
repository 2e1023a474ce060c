using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>One line of a conversation.</summary>
public sealed class DialogPopupInfo
{
    [JsonInclude]
    private string localizedDialog,
        characterName,
        position,
        iconName;

    [JsonInclude]
    private List<int> itemReward = [],
        quantity = [];

    [JsonInclude]
    private int id,
        iconSize;

    [JsonInclude]
    private bool hasReward;

    [JsonInclude]
    private List<int> positionLeft = [],
        positionRight = [];

    /// <summary>The step that it belongs to.</summary>
    public int ID => id;

    /// <summary>A term.</summary>
    public string LocalizedDialogText => localizedDialog;

    /// <summary>A term, or a name that is shown as it is written.</summary>
    public string CharacterName => characterName;
    public string IconName => iconName;

    /// <summary>The width of the portrait.</summary>
    public int IconSize => iconSize;

    /// <summary>The portrait's x and y position, on either side.</summary>
    public List<int> PositionLeft => positionLeft;
    public List<int> PositionRight => positionRight;
    public bool HasReward => hasReward;

    /// <summary>The speaker's side: left or right.</summary>
    public PivotTutorialText GetPosition() => position.ToPivotType();

    public List<int> GetAllReward() => itemReward;

    public List<int> GetAllQuantity() => quantity;

    public int ItemQuantity(int index) => index < itemReward.Count ? quantity[index] : -1;
}
