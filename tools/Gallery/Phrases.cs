/*
 * Holds a table of translations and applies it to labels already built. The table is one text with
 * a row for each phrase and a column for each language, split once into ByEnglish when the class
 * is first used. Translate then walks the labels below an object, looks up the text each one
 * shows, and gives a match a phrase that picks its column by the current language. IsOfTheGame
 * keeps it away from labels that the game can localise itself. A text that is not in the table
 * stays as it is, without an error.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>What entries say in other languages, so that long words show what they do to a layout.</summary>
internal static class Phrases
{
    /// <summary>The languages in the order in which <see cref="View.Languages"/> names them.</summary>
    private const string Table = """
        Warehouse | Entrepôt | Warenlager | 倉庫 | 창고 | Armazém | Склад | Almacén
        Content area | Zone de contenu | Inhaltsbereich | 内容エリア | 콘텐츠 영역 | Área de conteúdo | Область содержимого | Área de contenido
        cream on a berry frame | crème sur cadre framboise | Creme auf Beerenrahmen | ベリー枠のクリーム色 | 베리 테두리 속 크림색 | creme em moldura de amora | сливки в ягодной рамке | crema en marco de baya
        Build | Bâtir | Bauen | 建てる | 짓기 | Construir | Построить | Construir
        Claim | Récupérer | Abholen | 受け取る | 받기 | Resgatar | Забрать | Reclamar
        OK | OK | OK | OK | 확인 | OK | ОК | OK
        Hire | Engager | Einstellen | 雇う | 고용 | Contratar | Нанять | Contratar
        Use | Utiliser | Benutzen | 使う | 사용 | Usar | Взять | Usar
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
        NEW | NEUF | NEU | 新着 | 신규 | NOVO | НОВОЕ | NUEVO
        Best deal | Top offre | Top-Angebot | 一番お得 | 최고의 거래 | Melhor oferta | Лучшая цена | Gran oferta
        You get this gift box when you reach the next factory tier | Vous recevrez ce cadeau au prochain rang de l'usine | Diese Geschenkbox bekommst du auf der nächsten Fabrikstufe | 次の工場ランクになるとこのギフト箱がもらえます | 다음 공장 단계에 도달하면 이 선물 상자를 받습니다 | Você ganha esta caixa ao alcançar o próximo nível da fábrica | Вы получите эту коробку на следующем уровне фабрики | Recibes esta caja al alcanzar el siguiente nivel de la fábrica
        Order sold! | Vendu ! | Auftrag verkauft! | 注文を売った！ | 주문 판매 완료! | Pedido vendido! | Заказ продан! | ¡Pedido vendido!
        Berry Boss Pack | Pack Patron des baies | Beerenboss-Paket | ベリーボスパック | 베리 보스 팩 | Pacote Chefe das Amoras | Набор ягодного босса | Pack Jefe de las bayas
        ×5 value | Valeur ×5 | Wert ×5 | 5倍お得 | 5배 가치 | Valor ×5 | Выгода ×5 | Valor ×5
        Free | Gratuit | Gratis | 無料 | 무료 | Grátis | Бесплатно | Gratis
        Open | Ouvrir | Öffnen | 開ける | 열기 | Abrir | Открыть | Abrir
        Best | Top | Top | 一番人気 | 최고 | Melhor | Лучшее | Mejor
        Berry box | Boîte de baies | Beerenbox | ベリー箱 | 베리 상자 | Caixa de amoras | Ягодная коробка | Caja de bayas
        Party box | Boîte festive | Partybox | パーティー箱 | 파티 상자 | Caixa de festa | Праздничная коробка | Caja de fiesta
        Boss box | Boîte du patron | Bossbox | ボス箱 | 보스 상자 | Caixa do chefe | Коробка босса | Caja del jefe
        Managers | Gérants | Manager | マネージャー | 매니저 | Gerentes | Менеджеры | Gerentes
        Lv 1 | Niv. 1 | St. 1 | Lv 1 | Lv 1 | Nv. 1 | Ур. 1 | Nv. 1
        Lv 2 | Niv. 2 | St. 2 | Lv 2 | Lv 2 | Nv. 2 | Ур. 2 | Nv. 2
        Lv 3 | Niv. 3 | St. 3 | Lv 3 | Lv 3 | Nv. 3 | Ур. 3 | Nv. 3
        Lv 4 | Niv. 4 | St. 4 | Lv 4 | Lv 4 | Nv. 4 | Ур. 4 | Nv. 4
        Lv 5 | Niv. 5 | St. 5 | Lv 5 | Lv 5 | Nv. 5 | Ур. 5 | Nv. 5
        Oven +80% | Four +80 % | Ofen +80 % | オーブン+80% | 오븐 +80% | Forno +80% | Печь +80 % | Horno +80 %
        Syrup ×3 | Sirop ×3 | Sirup ×3 | シロップ×3 | 시럽 ×3 | Xarope ×3 | Сироп ×3 | Sirope ×3
        Slicer +40% | Trancheuse +40 % | Schneidemaschine +40 % | スライサー+40% | 절단기 +40% | Fatiador +40% | Резальная машина +40 % | Cortadora +40 %
        Trucks ×4 | Camions ×4 | Lastwagen ×4 | トラック×4 | 트럭 ×4 | Caminhões ×4 | Грузовики ×4 | Camiones ×4
        Fields +60% | Champs +60 % | Felder +60 % | 畑+60% | 밭 +60% | Campos +60% | Поля +60 % | Campos +60 %
        All ×5 | Tout ×5 | Alles ×5 | 全部×5 | 전체 ×5 | Tudo ×5 | Всё ×5 | Todo ×5
        Loaders +40% | Chargeurs +40 % | Gabelstapler +40 % | 搬送車+40% | 지게차 +40% | Empilhadeiras +40% | Погрузчики +40 % | Cargadores +40 %
        Space +50% | Espace +50 % | Platz +50 % | 容量+50% | 공간 +50% | Espaço +50% | Место +50 % | Espacio +50 %
        Find in a gift box | À trouver dans une boîte cadeau | In einer Geschenkbox zu finden | ギフト箱から見つかる | 선물 상자에서 찾기 | Encontre em uma caixa de presente | Ищите в подарочной коробке | Búscalo en una caja de regalo
        Reach tier 4 | Atteignez le rang 4 | Erreiche Stufe 4 | ランク4で解放 | 4단계 달성 | Alcance o nível 4 | Достигните 4 уровня | Alcanza el nivel 4
        Reach tier 5 | Atteignez le rang 5 | Erreiche Stufe 5 | ランク5で解放 | 5단계 달성 | Alcance o nível 5 | Достигните 5 уровня | Alcanza el nivel 5
        ×2 speed | Vitesse ×2 | Tempo ×2 | スピード×2 | 속도 ×2 | Velocidade ×2 | Скорость ×2 | Velocidad ×2
        Lv 12 | Niv. 12 | St. 12 | Lv 12 | Lv 12 | Nv. 12 | Ур. 12 | Nv. 12
        Oven 2 to level 25 | Four 2 au niveau 25 | Ofen 2 auf Stufe 25 | オーブン2をレベル25に | 오븐 2를 레벨 25로 | Forno 2 ao nível 25 | Печь 2 до уровня 25 | Horno 2 al nivel 25
        for 10m | pour 10 min | für 10 Min. | 10分間 | 10분 동안 | por 10 min | на 10 мин | por 10 min
        Granny's Tea Room | Salon de thé de mamie | Omas Teestube | おばあちゃんの茶店 | 할머니의 찻집 | Salão de chá da vovó | Бабушкина чайная | Salón de té de la abuela
        +parts | +pièces | +Teile | +部品 | +부품 | +peças | +детали | +piezas
        Bakes capsules into a panel | Cuit les capsules en plaque | Backt aus Kapseln eine Platte | カプセルを焼いて板に | 캡슐을 구워 판으로 | Assa cápsulas em placa | Печёт из капсул плиту | Hornea cápsulas en placa
        """;

    /// <summary>
    /// The first cell of a row is its key and also stays in the array as column 0. The row of "Oven
    /// 2" thus has "Oven 2" at 0, "Four 2" at 1 and "Ofen 2" at 2. Trimming removes the spaces
    /// around the bars and a carriage return at the end of a line, if there is one. Two rows with
    /// the same English text make ToDictionary throw, and the class then cannot be used at all. A
    /// row with too few cells loads without complaint and fails only when a missing language is
    /// asked for.
    /// </summary>
    private static readonly Dictionary<string, string[]> ByEnglish = Table.Split('\n').Select(line => line.Split('|', StringSplitOptions.TrimEntries)).ToDictionary(words => words[0]);

    /// <summary>Lets all texts below an object that stand in the table follow the language.</summary>
    public static void Translate(SceneObject shown)
    {
        // Inactive labels are included, so parts of a layout that appear later are translated too.
        // The match is on the whole text and on case: "Claim" is found, "claim" or "Claim all" is
        // not. Labels have to show their English text at this moment, since only the first column
        // is searched. The language is read inside the phrase, each time it is evaluated, and its
        // place among the enum's values is the column: with the second value current, "Warehouse"
        // becomes "Entrepôt". GetValues sorts by numeric value, so that order has to agree with
        // the columns.
        foreach (var label in shown.GetAllBelow<TextLabel>(inactiveToo: true))
            if (ByEnglish.TryGetValue(label.Text, out var words) && !IsOfTheGame(label))
                label.Say(Phrase.From(() => words[Array.IndexOf(Enum.GetValues<CurrentLanguage>(), LocalizationController.CurrentLanguage)]));
    }

    /// <summary>
    /// True only if the label has a localisation component and the game knows its key. A label
    /// without the component gives false, and so does one whose key is unknown, and both then take
    /// their words from the table. The check matters for short texts such as "Claim" or "OK", which
    /// a label of the game may show as well: without it, Translate would replace the game's own
    /// wording with the table's.
    /// </summary>
    private static bool IsOfTheGame(TextLabel label) => label.Get<TextLocalizationComponent>() is { } text && LocalizationController.Knows(text.LocalizationKey);
}
