namespace Velmora.Game;

/// <summary>
/// What pieces are worth before anybody orders them: a share of what their machine earned when it made them. The income can grow tenfold while they
/// lie there, so a full warehouse is always worth some minutes of it, and each piece at least its part of that.
/// </summary>
/// <param name="room">The panels that the warehouse can hold.</param>
internal sealed class ProductPrices(OrdersBasicGameData.StoredProductPriceMarkup markup, Func<int> room)
{
    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IGetProductionIncome _factory = null!;

    /// <summary>Most pieces are alike. Incomes change, so what is known here holds for one sum only.</summary>
    private readonly Dictionary<(ProductType Type, int Line, int Level, int OptimizationLevel, int Room), double> _known = [];

    /// <summary>What a full warehouse is worth at least, and its room.</summary>
    private (double Worth, int Room) _full;

    public double Sum(IEnumerable<FinishedProduct> pieces)
    {
        _known.Clear();
        _full = Full;
        return pieces.Sum(GetProductPrice);
    }

    /// <summary>The price of a piece as the first machine for its kind would make it now; 0 without one.</summary>
    public double OfNewPiece(ProductType type)
    {
        _full = Full;
        for (int line = 0; line < MachinePlan.Lines; line++)
            if (MachineOf(type, line) is { } machine) return Price(type, machine.IncomeAtLevel(machine.Level, machine.OptimizationLevel), _full.Room);
        return 0;
    }

    private (double, int) Full => (markup.LeastMinutes * _factory.ProductionIncomeWithoutSpeedMod, room());

    private double GetProductPrice(FinishedProduct piece)
    {
        int level = piece.CreatedAtLevel = Math.Max(piece.CreatedAtLevel, 1);
        int optimization = piece.CreatedAtOptimizationLevel = Math.Max(piece.CreatedAtOptimizationLevel, 1);
        int room = piece.Room > 0 ? piece.Room : _full.Room;
        var sort = (piece.ProductType, piece.ManufactureId, level, optimization, room);
        if (_known.TryGetValue(sort, out double known)) return known;

        double income = MachineOf(piece.ProductType, piece.ManufactureId)?.IncomeAtLevel(level, optimization) ?? 0;
        return _known[sort] = Price(piece.ProductType, income, room);
    }

    private IProductManufacturer? MachineOf(ProductType type, int line) =>
        line is >= 0 and < MachinePlan.Lines ? _machines.GetManufactureController(type)?.Manufacturer(line) : null;

    /// <summary>A slicing machine earns by the panel, so a slice counts for a quarter; a tempering machine earns by the slice.</summary>
    private double Price(ProductType type, double income, int room)
    {
        float weight = FinishedProductStorage.ConvertCountToWeight(1, type);
        double price = income * markup.PriceMarkup(type) * (type == ProductType.ProductType3 ? 1 : weight);
        return Math.Max(double.IsFinite(price) ? price : 0, _full.Worth * weight / room);
    }
}
