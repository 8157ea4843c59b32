using Dev;

return Verb.Run(args);
