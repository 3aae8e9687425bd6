using Ostrelle.Driver;

if (args is ["model", ..])
    ModelCommand.Run(args[1..]);
