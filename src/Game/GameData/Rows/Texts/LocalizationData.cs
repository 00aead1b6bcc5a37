namespace Velmora.Game;

/// <summary>One text in all languages.</summary>
public sealed class LocalizationData : IGDDDataTypeString
{
    [SheetColumnName("ID")] public string DataID = "";
    [SheetColumnName("ru_RU")] public string RuText = "";
    [SheetColumnName("en_US")] public string EnText = "";
    [SheetColumnName("de_DE")] public string GrText = "";
    [SheetColumnName("fr_FR")] public string FrText = "";
    [SheetColumnName("ko_KR")] public string KrText = "";
    [SheetColumnName("ja_JP")] public string JpText = "";
    [SheetColumnName("es_ES")] public string EsText = "";
    [SheetColumnName("pt_PT")] public string PtText = "";

    /// <summary>For a language that the game does not speak yet.</summary>
    [SheetColumnName("ch_CH")] public string ChText = "";

    public string ID => DataID;

    public string this[CurrentLanguage language] => language switch
    {
        CurrentLanguage.Russian => RuText,
        CurrentLanguage.German => GrText,
        CurrentLanguage.French => FrText,
        CurrentLanguage.Korean => KrText,
        CurrentLanguage.Japanese => JpText,
        CurrentLanguage.Spanish => EsText,
        CurrentLanguage.Portuguese => PtText,
        _ => EnText,
    };
}
