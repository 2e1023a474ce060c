namespace Vitrail.Foundation;

/// <summary>The languages that the game offers.</summary>
public enum LanguageCode
{
    TH = 0,
    KO = 1,
    ZH = 2,
    DE = 3,
    IT = 4,
    JA = 5,
    PTBR = 6,
    RU = 7,
    ES = 8,
    FR = 9,
    ID = 10,
    VI = 11,
    EN = 12,
}
