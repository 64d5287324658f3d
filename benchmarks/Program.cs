/*
 * Chooses benchmarks by reflection and runs them in order of name with one shared Report, whose
 * count of misses decides the exit code.
 */
namespace Tessary.Benchmarks;

/// <summary>Runs every <see cref="IBenchmark"/>, or those whose class name contains one of the arguments.</summary>
internal static class Program
{
    private static int Main(string[] names)
    {
        // Both switches must be handled before the arguments count as name filters, because
        // RestingProgram starts this same executable with its switch.
        if (names is [TimedStart.Switch, var dataFolder])
            return TimedStart.Run(dataFolder);
        if (names is [RestingProgram.Switch, var size, var folder])
            return RestingProgram.Run(size, folder);

        var report = new Report();
        var chosen = typeof(Program).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IBenchmark)))
            .Where(type => names.Length == 0 || names.Any(name => type.Name.Contains(name, StringComparison.OrdinalIgnoreCase)))
            .OrderBy(type => type.Name);
        // Each benchmark needs a constructor without parameters.
        foreach (var type in chosen)
        {
            Console.WriteLine(type.Name);
            ((IBenchmark)Activator.CreateInstance(type)!).Run(report);
        }

        return report.Missed == 0 ? 0 : 1;
    }
}
