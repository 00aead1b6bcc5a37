namespace Velmora.Game;

/// <summary>
/// What pieces are worth before they are ordered: a share of what their machine earned when it made them. The income can grow tenfold while
/// they lie there, so each is worth at least some seconds of the factory's.
/// </summary>
internal sealed class ProductPrices(OrdersBasicGameData.StoredProductPriceMarkup markup)
{
    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IGetProductionIncome _factory = null!;

    /// <summary>Most pieces are alike. Incomes change, so what is known here holds for one sum only.</summary>
    private readonly Dictionary<(ProductType Type, int Line, int Level, int OptimizationLevel), double> _known = [];

    public double Sum(IEnumerable<FinishedProduct> pieces)
    {
        _known.Clear();
        return pieces.Sum(GetProductPrice);
    }

    /// <summary>The price of a piece as the first machine for its kind would make it now; 0 without one.</summary>
    public double OfNewPiece(ProductType type)
    {
        for (int line = 0; line < MachinePlan.Lines; line++)
            if (MachineOf(type, line) is { } machine) return Price(type, machine.IncomeAtLevel(machine.Level, machine.OptimizationLevel));
        return 0;
    }

    private double GetProductPrice(FinishedProduct piece)
    {
        int level = piece.CreatedAtLevel = Math.Max(piece.CreatedAtLevel, 1);
        int optimization = piece.CreatedAtOptimizationLevel = Math.Max(piece.CreatedAtOptimizationLevel, 1);
        var sort = (piece.ProductType, piece.ManufactureId, level, optimization);
        if (_known.TryGetValue(sort, out double known)) return known;
        return _known[sort] = Price(piece.ProductType, MachineOf(piece.ProductType, piece.ManufactureId)?.IncomeAtLevel(level, optimization) ?? 0);
    }

    private IProductManufacturer? MachineOf(ProductType type, int line) =>
        line is >= 0 and < MachinePlan.Lines ? _machines.GetManufactureController(type)?.Manufacturer(line) : null;

    /// <summary>A slicing machine earns by the panel, so a slice counts for a quarter; a tempering machine earns by the slice.</summary>
    private double Price(ProductType type, double income)
    {
        float share = type == ProductType.ProductType3 ? 1 : FinishedProductStorage.ConvertCountToWeight(1, type);
        double price = income * markup.PriceMarkup(type) * share;
        return Math.Max(double.IsFinite(price) ? price : 0, markup.LeastSeconds(type) / 60 * _factory.ProductionIncomeWithoutSpeedMod);
    }
}
