/*
 * Runs the script on one stage and returns its result, or prints the help and returns 2 when the
 * arguments give no options.
 */
using Ostrelle.Driver;

if (DriverOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(DriverOptions.Help);
    return 2;
}

using var stage = new Stage(options);
return Script.Run(options.Script, stage);
