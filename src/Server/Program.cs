// Hands the command line to ServerProgram.Run and returns its result as the exit code.
return Ostrelle.Server.ServerProgram.Run(args);
