namespace Dev.Simulation;

/// <summary>Prints how players with the same habits get on, day by day.</summary>
static class Pace
{
    public static void Print(Habits habits, Day[][] runs)
    {
        int[] days = [.. Habits.Days.Where(day => day <= runs[0].Length)];
        var coins = Rates(day => day.Coins);
        var played = Rates(day => day.Played);
        Console.WriteLine($"\n{habits.Name}");
        Line("day", days.Select(day => (double)day));
        Line("stage", Means(day => day.Stage));
        Line("as designed", habits.Stages.Take(days.Length).Select(stage => (double)stage));
        Line("hero level", Means(day => day.Level));
        Line("stars", Means(day => day.Stars), "0.0");
        Line("heroes", Means(day => day.Heroes));
        Line("strength", Means(day => day.Strength), "0.00");
        Line("energy left", Means(day => day.Energy));
        Line("spins a day", Rates(day => day.Spins));
        Line("draws a day", Rates(day => day.Draws));
        Line("diamonds a day", Rates(day => day.Diamonds));
        Line("1000 coins a day", coins.Select(number => number / 1000));
        Line("idle coins, %", Rates(day => day.IdleCoins).Zip(coins, Percent));
        Line("defeats a day", Rates(day => day.Defeats));
        Line("practice, %", Rates(day => day.Practice).Zip(played, Percent));
        Line("no stamina, %", Rates(day => day.WithoutStamina).Zip(played, Percent));
        var ends = runs.Select(run => run[^1]).ToArray();
        Console.WriteLine(
            $"  {ends.Average(day => day.Standstills):0 %} of the sessions brought no new chapter,"
            + $" {ends.Max(day => day.LongestStandstill)} in a row at most;"
            + $" {ends.Average(day => day.DefeatsByClock):0 %} of the defeats by the clock");

        IEnumerable<double> Means(Func<Day, double> value) =>
            days.Select(day => runs.Average(run => value(run[day - 1])));

        double[] Rates(Func<Day, double> value) => [.. days.Select(day =>
            runs.Average(run => value(run[day - 1]) - (day > 1 ? value(run[day - 2]) : 0)))];
    }

    static double Percent(double part, double whole) => 100 * part / whole;

    static void Line(string name, IEnumerable<double> values, string format = "0") =>
        Console.WriteLine($"  {name,-18}{string.Concat(values.Select(value => $"{value.ToString(format),9}"))}");
}
