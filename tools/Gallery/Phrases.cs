namespace Velmora.Gallery;

/// <summary>What entries say in other languages, so that long words show what they do to a layout.</summary>
internal static class Phrases
{
    /// <summary>The languages in the order in which <see cref="View.Languages"/> names them.</summary>
    private const string Table = """
        Warehouse | Entrepôt | Warenlager | 倉庫 | 창고 | Armazém | Склад | Almacén
        Content area | Zone de contenu | Inhaltsbereich | 内容エリア | 콘텐츠 영역 | Área de conteúdo | Область содержимого | Área de contenido
        cream on a berry frame | crème sur cadre framboise | Creme auf Beerenrahmen | ベリー枠のクリーム色 | 베리 테두리 속 크림색 | creme em moldura de amora | сливки в ягодной рамке | crema en marco de baya
        Build | Construire | Bauen | 建てる | 짓기 | Construir | Построить | Construir
        Claim | Récupérer | Abholen | 受け取る | 받기 | Resgatar | Забрать | Reclamar
        OK | OK | OK | OK | 확인 | OK | ОК | OK
        Hire | Embaucher | Einstellen | 雇う | 고용 | Contratar | Нанять | Contratar
        Use | Utiliser | Benutzen | 使う | 사용 | Usar | Применить | Usar
        Later | Plus tard | Später | あとで | 나중에 | Depois | Позже | Luego
        Tap | Touche | Tippen | タップ | 탭 | Toque | Жми | Toca
        Pressed | Enfoncé | Gedrückt | 押した | 눌림 | Pressionado | Нажата | Pulsado
        Disabled | Désactivé | Gesperrt | 使えない | 사용 불가 | Desativado | Недоступна | Desactivado
        Get ×2 | Obtenir ×2 | ×2 holen | ×2もらう | ×2 받기 | Receber ×2 | Взять ×2 | Obtener ×2
        Skip ad | Passer la pub | Überspringen | 広告なし | 광고 건너뛰기 | Pular anúncio | Без рекламы | Saltar anuncio
        Machines | Machines | Maschinen | 機械 | 기계 | Máquinas | Машины | Máquinas
        Transport | Transport | Transport | 輸送 | 운송 | Transporte | Транспорт | Transporte
        Full! | Plein ! | Voll! | 満杯！ | 가득 참! | Cheio! | Полон! | ¡Lleno!
        Lv 7 · ×2 at Lv 10 | Niv. 7 · ×2 au niv. 10 | St. 7 · ×2 ab St. 10 | Lv 7 · Lv 10で×2 | Lv 7 · Lv 10에 ×2 | Nv. 7 · ×2 no nv. 10 | Ур. 7 · ×2 на ур. 10 | Nv. 7 · ×2 en nv. 10
        Oven 2 | Four 2 | Ofen 2 | オーブン2 | 오븐 2 | Forno 2 | Печь 2 | Horno 2
        Bakes 1 panel in 8s | Cuit 1 plaque en 8 s | Backt 1 Platte in 8 Sek. | 8秒で板を1枚焼く | 8초에 판 1개 굽기 | Assa 1 placa em 8 s | Выпекает 1 плиту за 8 с | Hornea 1 placa en 8 s
        Slicer 1 | Trancheuse 1 | Schneidemaschine 1 | スライサー1 | 절단기 1 | Fatiador 1 | Резальная машина 1 | Cortadora 1
        Built | Construit | Gebaut | 建設ずみ | 건설됨 | Construído | Построено | Construido
        Temperer 3 | Tempéreuse 3 | Temperiermaschine 3 | テンパリング機3 | 템퍼링기 3 | Temperadeira 3 | Темперирующая машина 3 | Templadora 3
        Reach factory tier 4 | Atteignez le rang 4 de l'usine | Erreiche Fabrikstufe 4 | 工場ランク4で解放 | 공장 4단계 달성 | Alcance o nível 4 da fábrica | Достигните 4 уровня фабрики | Alcanza el nivel 4 de la fábrica
        NEW | NOUVEAU | NEU | 新着 | 신규 | NOVO | НОВОЕ | NUEVO
        Best deal | Meilleure offre | Bestes Angebot | 一番お得 | 최고의 거래 | Melhor oferta | Лучшая цена | La mejor oferta
        You get this gift box when you reach the next factory tier | Vous recevrez ce cadeau au prochain rang de l'usine | Diese Geschenkbox bekommst du auf der nächsten Fabrikstufe | 次の工場ランクになるとこのギフト箱がもらえます | 다음 공장 단계에 도달하면 이 선물 상자를 받습니다 | Você ganha esta caixa ao alcançar o próximo nível da fábrica | Вы получите эту коробку на следующем уровне фабрики | Recibes esta caja al alcanzar el siguiente nivel de la fábrica
        Order sold! | Commande vendue ! | Auftrag verkauft! | 注文を売った！ | 주문 판매 완료! | Pedido vendido! | Заказ продан! | ¡Pedido vendido!
        """;

    private static readonly List<string> Languages = [.. View.Languages];

    private static readonly Dictionary<string, string[]> ByEnglish = Table.Split('\n').Select(line => line.Split('|', StringSplitOptions.TrimEntries)).ToDictionary(words => words[0]);

    /// <summary>The same in another language, or the text itself where nobody has translated it.</summary>
    public static string In(string language, string english) =>
        ByEnglish.TryGetValue(english, out var words) ? words[Languages.IndexOf(language)] : english;
}
