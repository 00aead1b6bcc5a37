namespace Velmora.Game;

/// <summary>
/// What pieces are worth before anybody orders them: a share of what their machine earned when it made them. The income can grow tenfold while they
/// lie there, so a full warehouse is always worth some minutes of it, and each piece at least its part of that.
/// </summary>
/// <param name="panelShare">The part of a full warehouse that a panel is.</param>
internal sealed class ProductPrices(OrdersBasicGameData.StoredProductPriceMarkup markup, Func<double> panelShare)
{
    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IGetProductionIncome _factory = null!;

    /// <summary>Most pieces are alike. Incomes change, so what is known here holds for one sum only.</summary>
    private readonly Dictionary<(ProductType Type, int Line, int Level, int OptimizationLevel), double> _known = [];

    private double _leastForPanel;

    public double Sum(IEnumerable<FinishedProduct> pieces)
    {
        _known.Clear();
        _leastForPanel = LeastForPanel;
        return pieces.Sum(GetProductPrice);
    }

    /// <summary>The price of a piece as the first machine for its kind would make it now; 0 without one.</summary>
    public double OfNewPiece(ProductType type)
    {
        _leastForPanel = LeastForPanel;
        for (int line = 0; line < MachinePlan.Lines; line++)
            if (MachineOf(type, line) is { } machine) return Price(type, machine.IncomeAtLevel(machine.Level, machine.OptimizationLevel));
        return 0;
    }

    private double LeastForPanel => markup.LeastMinutes * _factory.ProductionIncomeWithoutSpeedMod * panelShare();

    private double GetProductPrice(FinishedProduct piece)
    {
        int level = piece.CreatedAtLevel = Math.Max(piece.CreatedAtLevel, 1);
        int optimization = piece.CreatedAtOptimizationLevel = Math.Max(piece.CreatedAtOptimizationLevel, 1);
        var sort = (piece.ProductType, piece.ManufactureId, level, optimization);
        if (_known.TryGetValue(sort, out double known)) return known;

        double income = MachineOf(piece.ProductType, piece.ManufactureId)?.IncomeAtLevel(level, optimization) ?? 0;
        return _known[sort] = Price(piece.ProductType, income);
    }

    private IProductManufacturer? MachineOf(ProductType type, int line) =>
        line is >= 0 and < MachinePlan.Lines ? _machines.GetManufactureController(type)?.Manufacturer(line) : null;

    /// <summary>A slicing machine earns by the panel, so a slice counts for a quarter; a tempering machine earns by the slice.</summary>
    private double Price(ProductType type, double income)
    {
        float weight = FinishedProductStorage.ConvertCountToWeight(1, type);
        double price = income * markup.PriceMarkup(type) * (type == ProductType.ProductType3 ? 1 : weight);
        return Math.Max(double.IsFinite(price) ? price : 0, _leastForPanel * weight);
    }
}
