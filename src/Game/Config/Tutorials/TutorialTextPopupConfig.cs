/*
 * Holds the tutorial hints, conversation lines, rewards and step sequences as they are read from
 * JSON, and indexes them for lookup. OnMapValue builds the indexes from the raw dictionaries, and
 * the getters read only those indexes, so it must run before any lookup. Hints, lines and rewards
 * are found by the number of their row, while conversations are found by the id written inside
 * their row. A conversation's steps are resolved into their lines once, up front.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Hints and conversations of the tutorials about equipment, the tower and the arena.</summary>
public sealed class TutorialTextPopupConfig : Config
{
    [JsonInclude]
    private Dictionary<string, TextPositionPopUpInfo> textEnhancePopup = [],
        textBloodTowerPopup = [],
        textArenaPopup = [];

    [JsonInclude]
    private Dictionary<string, DialogPopupInfo> allTextDialog = [];

    [JsonInclude]
    private Dictionary<string, DialogReward> rewardFromDialog = [];

    /// <summary>
    /// The row keys are not used for lookup; each conversation is cached under its own id instead.
    /// </summary>
    [JsonInclude]
    private Dictionary<string, DialogSequence> dialogEncounter = [];
    private Dictionary<int, TextPositionPopUpInfo> cacheTextEnhancePopup = [],
        cacheTextBloodTowerPopup = [],
        cacheTextArenaPopup = [];
    /// <summary>
    /// Keyed by row number, not by DialogPopupInfo.ID, which several lines of one step can share.
    /// </summary>
    private Dictionary<int, DialogPopupInfo> cachetextDialogEnhancePopup = [];
    /// <summary>
    /// Indexed directly by GetRewardInDialog, so a reward id without a row throws instead of giving
    /// null.
    /// </summary>
    private Dictionary<int, DialogReward> cacherewardFromDialog = [];
    /// <summary>
    /// The outer list follows the steps of the sequence, and each inner list holds the lines of
    /// that step.
    /// </summary>
    private readonly Dictionary<string, List<List<DialogPopupInfo>>> cacheDialogSequence = [];
    private readonly Dictionary<string, DialogSequence> cachedialogEncounter = [];

    /// <summary>
    /// The text itself isn't read: the work is done on the dictionaries already filled. The
    /// conversation caches are filled with Add, which throws on an id that is already there, so
    /// this is meant to run once per instance.
    /// </summary>
    public void OnMapValue(string text)
    {
        cacheTextEnhancePopup = ByNumber(textEnhancePopup);
        cacheTextBloodTowerPopup = ByNumber(textBloodTowerPopup);
        cacheTextArenaPopup = ByNumber(textArenaPopup);
        cachetextDialogEnhancePopup = ByNumber(allTextDialog);
        cacherewardFromDialog = ByNumber(rewardFromDialog);
        CacheDialogSequence();
    }

    /// <summary>The hint of a step; null when the step has none.</summary>
    public TextPositionPopUpInfo? GetTextEnhancePopUpInfo(int step) => cacheTextEnhancePopup.GetValueOrDefault(step);

    public TextPositionPopUpInfo? GetTextBloodTowerPopUpInfo(int step) => cacheTextBloodTowerPopup.GetValueOrDefault(step);

    public TextPositionPopUpInfo? GetTextArenaInfo(int step) => cacheTextArenaPopup.GetValueOrDefault(step);

    public DialogPopupInfo? GetTextEnhanceDialogPopUp(int key) => cachetextDialogEnhancePopup.GetValueOrDefault(key);

    /// <summary>The lines of each step of a conversation.</summary>
    public List<List<DialogPopupInfo>> GetAllDialog(string name) => cacheDialogSequence[name];

    /// <summary>
    /// An unknown name gives a fresh, empty sequence with no steps, whereas GetAllDialog throws for
    /// the same name.
    /// </summary>
    public DialogSequence GetDialogSequence(string name) => cachedialogEncounter.GetValueOrDefault(name) ?? new();

    /// <summary>Each reward with the quantity at the same index; equipment always has a quantity of 1.</summary>
    public List<AbsRewardLogic?> GetRewardInDialog(List<int> ids, List<int> quantities) =>
        [
            .. ids.Select((id, i) => cacherewardFromDialog[id])
                .Select((reward, i) => reward.GetRewardLogic(reward.GetItemType() == ItemType.Equipment ? 1 : quantities[i])),
        ];

    /// <summary>
    /// JSON object keys are text, so "12" becomes 12 here to let callers look up by step number.
    /// Two keys that read as the same number make Add throw.
    /// </summary>
    private static Dictionary<int, T> ByNumber<T>(Dictionary<string, T> rows)
    {
        var byNumber = new Dictionary<int, T>();
        foreach (var (key, row) in rows)
            byNumber.Add(key.ToInt(), row);
        return byNumber;
    }

    private void CacheDialogSequence()
    {
        foreach (var dialog in dialogEncounter.Values)
        {
            // For a sequence of 1, 2 and lines whose ids are 1, 1, 2, the result is a list of two
            // lines followed by a list of one. A step id without lines gives an empty list, so
            // positions still match the sequence.
            cacheDialogSequence.Add(
                dialog.ID,
                dialog.GetSequence().ConvertAll(id => allTextDialog.Values.Where(line => line.ID == id).ToList())
            );
            cachedialogEncounter.Add(dialog.ID, dialog);
        }
    }
}

/// <summary>A hint beside something on the screen.</summary>
public sealed class TextPositionPopUpInfo
{
    [JsonInclude]
    private string localizedText;

    /// <summary>
    /// Starts as an empty object, so a row that leaves it out still has a PopupInfo, though its
    /// direction is then null.
    /// </summary>
    [JsonInclude]
    private PopupInfo popUpInfo = new();

    /// <summary>A term.</summary>
    public string LocalizedText => localizedText;
    public PopupInfo PopupTextInfo => popUpInfo;

    public sealed class PopupInfo
    {
        [JsonInclude]
        private string direction;

        /// <summary>The side on which the hint sits.</summary>
        public PivotTutorialText GetPivot() => direction.ToPivotType();
    }
}

/// <summary>The steps of a conversation, each the id of its lines.</summary>
public sealed class DialogSequence
{
    [JsonInclude]
    private string id;

    [JsonInclude]
    private List<int> sequence = [];

    public string ID => id;

    public List<int> GetSequence() => sequence;
}
