/*
 * Checks that a log line written to a terminal that throws lets no exception out; `Console.Error`
 * belongs to the whole process, so the test puts the former writer back even when it fails.
 */
namespace Tessary.Platform.Tests.Diagnostics;

public sealed class ConsoleLogOutputTests
{
    [Fact]
    public void A_terminal_that_was_closed_ends_nothing()
    {
        var terminal = Console.Error;
        Console.SetError(new ClosedTerminal());
        try
        {
            new ConsoleLogOutput().Write(LogSeverity.Error, "Nobody reads this.", null);
        }
        finally
        {
            Console.SetError(terminal);
        }
    }

    private sealed class ClosedTerminal : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("Input/output error");
    }
}
