namespace Velmora.Desktop.Tests;

/// <summary>Cases of the tour run side by side; tests that use this process's engine, art or journal run alone.</summary>
[CollectionDefinition(nameof(WithEngine), DisableParallelization = true)]
public sealed class WithEngine;
